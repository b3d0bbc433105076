/*
 * Offers the loan products as options and stores the picked one in the journey's state. There is
 * no separate button: the pick itself opens InsuranceSelection. Without products LoadState stands
 * in for the list.
 */
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { LoadState } from '../../kit/LoadState';
import type { ScreenProps } from '../../shell/navigation/types';
import { goToStep } from '../goToStep';
import { OptionList } from '../inputs/OptionList';
import { Step } from '../kit/Step';
import { useFinancing } from '../loan/useFinancing';
import { failures } from '../questions/messages';

const messages = messagesOf('carFinance.screens.FinancingEligibilityScreen.LoanTypeSelection', {
  title: 'Budget Calculator',
  description: 'Answer some questions to find a car, with financing, within your budget',
  label: 'What financing are you interested in?',
});

export function LoanTypeSelection({ navigation }: ScreenProps) {
  // What is left in `entry` tells how the loading stands.
  const { journey, products, ...entry } = useFinancing();
  // Fetching is passed on as `isBusy`, while LoadState gets null as its loading view.
  return (
    <Step
      testID="loanTypeSelection"
      navigation={navigation}
      title={messages.title}
      description={messages.description}
      isBusy={entry.fetching}
    >
      {products.length > 0 && (
        <Appear duration={500}>
          <OptionList
            label={messages.label}
            options={products.map(({ id, name, isIslamic }) => ({ value: id, label: name, isIslamic }))}
            onSelect={({ value, isIslamic }) => {
              // Comes before the change of step, as InsuranceSelection reads `loanType` and would
              // fall back to conventional without it.
              journey.setState({ calculatorId: value, loanType: isIslamic ? 'islamic' : 'conventional' });
              goToStep(navigation, 'InsuranceSelection');
            }}
          />
        </Appear>
      )}
      {!products.length && (
        <LoadState entry={entry} loading={null} failed={failures.productsFailed} empty={failures.noProducts} />
      )}
    </Step>
  );
}
