import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { getConfigs } from '../../shell/configs';
import type { ScreenProps } from '../../shell/navigation/types';
import { goToStep } from '../goToStep';
import { PriceInput } from '../inputs/PriceInput';
import { Step } from '../kit/Step';
import { useLoanTerms } from '../loan/useLoanTerms';

const messages = messagesOf('carFinance.screens.BudgetCalculatorScreen.CustomerDeposit', {
  title: 'Budget Calculator',
  note: 'Down payment is part of the customer deposit paid up-front once your loan is approved.',
  heading: 'Down Payment',
  placeholder: 'Enter Down Payment',
  error: 'Down Payment needs to be at least PKR {minValue, number}.',
  nextLabel: 'Next',
});

/** How much the customer can pay at once. */
export function CustomerDeposit({ navigation }: ScreenProps) {
  const { journey, configuration, fetching, reload } = useLoanTerms();
  const [customerDeposit, setCustomerDeposit] = useState<number>();
  const minValue = configuration?.minCustomerDeposit;
  const maxValue = getConfigs('CAR_FINANCE_MAX_DEPOSIT');
  const isRight = Boolean(minValue && customerDeposit && customerDeposit >= minValue && customerDeposit <= maxValue);
  const bounds = { ...messages.error, values: { minValue, maxValue } };
  const goOn = () => {
    journey.setState({ customerDeposit });
    goToStep(navigation, 'Calculator');
  };
  return (
    <Step
      testID="customerDeposit"
      navigation={navigation}
      title={messages.title}
      description={messages.note}
      next={isRight && { label: messages.nextLabel, onPress: goOn }}
    >
      {minValue ? (
        <PriceInput
          label={messages.heading}
          placeholder={messages.placeholder}
          value={customerDeposit}
          setValue={setCustomerDeposit}
          {...(customerDeposit && !isRight ? { error: bounds } : { note: bounds })}
        />
      ) : fetching ? (
        <Loader />
      ) : (
        <LoadFailure onRetry={reload} />
      )}
    </Step>
  );
}
