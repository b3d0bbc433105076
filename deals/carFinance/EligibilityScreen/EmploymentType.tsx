/*
 * Asks for the customer's source of income, and a tap goes straight on to EligibilityTerms with
 * the answer as its `type`.
 */
import { messagesOf } from '../../../platform/messages';
import type { ScreenProps } from '../../shell/navigation/types';
import { goToStep } from '../goToStep';
import { ActionButton } from '../kit/ActionButton';
import { Step } from '../kit/Step';

const messages = messagesOf('carFinance.screens.EligibilityScreen', {
  employmentTypeHeading: 'What describes your current situation best?',
  salariedLabel: 'I am a salaried individual',
  businessLabel: 'I have another source of income',
});

/**
 * Each value also forms a message key, 'salaried' giving `salariedLabel`, so a new type needs a
 * label of that pattern.
 */
const types = ['salaried', 'business'] as const;

export const EmploymentType = ({ navigation }: ScreenProps) => (
  <Step testID="employmentType" navigation={navigation} title={messages.employmentTypeHeading}>
    {types.map((type) => (
      <ActionButton
        key={type}
        label={messages[`${type}Label`]}
        onPress={() => goToStep(navigation, 'EligibilityTerms', { type })}
      />
    ))}
  </Step>
);
