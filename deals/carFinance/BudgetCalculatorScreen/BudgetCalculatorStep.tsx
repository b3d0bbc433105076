import { useState } from 'react';
import { View } from 'react-native';
import { clamp } from '../../../platform/clamp';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { goTo } from '../goTo';
import { goToStep } from '../goToStep';
import { SliderInput, useAfterTyping } from '../inputs/SliderInput';
import { Step } from '../kit/Step';
import { useLoanTerms } from '../loan/useLoanTerms';

const messages = messagesOf('carFinance.screens.BudgetCalculatorScreen.LoanPeriod', {
  title: 'Budget Calculator',
  info: 'Budget for your car',
  price: 'PKR {value, number}',
  loanPeriodHeading: 'Loan period',
  loanPeriodUnit: 'Year(s)',
  monthlyInstalmentHeading: 'Monthly Installment',
  monthlyInstalmentUnit: 'PKR',
  nextLabel: 'Recommend Cars',
  error: 'There are no options matching your criteria but you can still recalculate your budget.',
  ok: 'OK',
});

/** The price that the deposit, the years and the instalments together can pay. */
export function BudgetCalculatorStep({ navigation }: ScreenProps) {
  const styles = useStyles();
  const { journey, calculate, findPeriods, fetching, error, reload } = useLoanTerms();
  const { customerDeposit } = journey;
  const [wanted, setWanted] = useState({ loanPeriod: 2, monthlyInstalment: 20_000 });
  const periods = findPeriods();
  const loanPeriod = periods && clamp(wanted.loanPeriod, periods.least, periods.most);
  const bounds = calculate({ tenure: loanPeriod, customerDeposit });
  const monthlyInstalment = bounds && clamp(wanted.monthlyInstalment, bounds.minimumMonthlyInstalment, bounds.dbr);
  const budget = bounds && calculate({ tenure: loanPeriod, customerDeposit, monthlyInstalment })?.carPriceByFormula;
  const hasBudget = periods && bounds && budget !== undefined && budget > 0;
  const goOn = useAfterTyping(() => {
    journey.setState({ customerDeposit, tenure: loanPeriod, monthlyInstalment });
    const plan = { customerDeposit, loanPeriod, monthlyInstallment: monthlyInstalment };
    goTo(navigation, 'RecommendationFilterSearchListing', plan);
  });
  return (
    <Step
      testID="budgetCalculator"
      navigation={navigation}
      title={messages.title}
      isBusy={fetching}
      next={hasBudget && { label: messages.nextLabel, icon: 'heart', onPress: goOn }}
    >
      {hasBudget && (
        <>
          <View style={styles.budget}>
            <FormattedMessage {...messages.info} style={styles.info} />
            <FormattedMessage {...messages.price} values={{ value: budget }} style={styles.price} />
          </View>
          <SliderInput
            heading={messages.loanPeriodHeading}
            unit={messages.loanPeriodUnit}
            value={loanPeriod}
            min={periods.least}
            max={periods.most}
            showInput
            showExtremes
            inputStyle={styles.years}
            onValuesChange={([value = 0]) => setWanted((others) => ({ ...others, loanPeriod: value }))}
          />
          <SliderInput
            heading={messages.monthlyInstalmentHeading}
            unit={messages.monthlyInstalmentUnit}
            prefixUnit
            value={monthlyInstalment}
            min={bounds.minimumMonthlyInstalment}
            max={bounds.dbr}
            showInput
            showExtremes
            onValuesChange={([value = 0]) => setWanted((others) => ({ ...others, monthlyInstalment: value }))}
          />
        </>
      )}
      {!hasBudget &&
        !fetching &&
        (error ? (
          <LoadFailure onRetry={reload} />
        ) : (
          <NoResult
            message={messages.error}
            actionLabel={messages.ok}
            actionPress={() => goToStep(navigation, 'IncomeSelection')}
          />
        ))}
    </Step>
  );
}

const useStyles = themed((colors) => ({
  budget: {
    alignItems: 'center',
    gap: Metrics.space1x,
    padding: Metrics.space4x,
    borderRadius: Metrics.radius5x,
    backgroundColor: colors.accentColor,
  },
  info: { fontSize: textSize.body, color: colors.accentColorReverse },
  price: { fontSize: textSize.display, fontWeight: '700', textAlign: 'center', color: colors.accentColorReverse },
  years: { width: 50 },
}));
