import { LoadFailure } from '../../kit/LoadFailure';
import type { ScreenProps } from '../../shell/navigation/types';
import { goToStep } from '../goToStep';
import { useEligibilityCheck } from '../loan/domains';
import { useFinancing } from '../loan/useFinancing';
import { CalculatorInputs } from './CalculatorInputs';
import { IncomeSelection } from './IncomeSelection';
import { autoLoans, failures, loans } from './messages';
import { type Outcome, useRefusal } from './outcome';
import { YesOrNo } from './YesOrNo';

const ExistingAutoLoan = ({ navigation }: ScreenProps) => (
  <YesOrNo
    testID="existingAutoLoan"
    navigation={navigation}
    messages={autoLoans}
    question={autoLoans.heading}
    amounts={[
      { name: 'existingAutoLoanAmount', label: autoLoans.loanHeading, placeholder: autoLoans.loanPlaceholder },
      {
        name: 'existingAutoLoanInstallment',
        label: autoLoans.instalmentHeading,
        placeholder: autoLoans.instalmentPlaceholder,
      },
    ]}
    onAnswer={() => goToStep(navigation, 'ExistingLoans')}
  />
);

function CreditCards({ navigation, outcome }: ScreenProps & { outcome: Outcome }) {
  const { creditCards: messages, asksBeforeRefusal } = outcome;
  const { journey, fieldsWith } = useFinancing();
  const refuse = useRefusal(navigation, outcome);
  const { check, giveUp, isChecking, hasFailed, retry } = useEligibilityCheck(({ isEligible, hasQuestions }) => {
    if (!navigation.isFocused()) return;
    if (isEligible) {
      // This check needed no answers to the server's own questions. Earlier ones would lead to other terms than those
      // of this check.
      journey.setState({ calculatorConfigs: undefined });
      outcome.goOn(navigation);
    } else if (hasQuestions && (isEligible === undefined || asksBeforeRefusal)) {
      goToStep(navigation, 'CalculatorInputs');
    } else refuse();
  });
  return (
    <YesOrNo
      testID="creditCards"
      navigation={navigation}
      messages={messages}
      question={messages.heading}
      amounts={[{ name: 'creditCardLimit', label: messages.loanHeading, placeholder: messages.placeholder }]}
      onAnswer={(answered) => check(fieldsWith(answered, {}))}
      onChange={giveUp}
      isBusy={isChecking}
    >
      {hasFailed && <LoadFailure message={failures.checkFailed} onRetry={retry} />}
    </YesOrNo>
  );
}

/** The screens that ask for income and commitments, and then whatever else the server wants to know. */
export const createQuestions = (outcome: Outcome) => ({
  IncomeSelection,
  ExistingAutoLoan,
  ExistingLoans: ({ navigation }: ScreenProps) => (
    <YesOrNo
      testID="existingLoans"
      navigation={navigation}
      messages={loans}
      question={loans.label}
      description={outcome.loansDescription}
      amounts={[{ name: 'existingLoanAmount', label: loans.loanHeading, placeholder: loans.placeholder }]}
      onAnswer={() => goToStep(navigation, 'CreditCards')}
    />
  ),
  CreditCards: (props: ScreenProps) => <CreditCards {...props} outcome={outcome} />,
  CalculatorInputs: (props: ScreenProps) => <CalculatorInputs {...props} outcome={outcome} />,
});
