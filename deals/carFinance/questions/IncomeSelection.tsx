import { useState } from 'react';
import { Appear } from '../../kit/Appear';
import { Loader } from '../../kit/Loader';
import { LoadState } from '../../kit/LoadState';
import { getConfigs } from '../../shell/configs';
import type { ScreenProps } from '../../shell/navigation/types';
import { goToStep } from '../goToStep';
import { OptionList } from '../inputs/OptionList';
import { PriceInput } from '../inputs/PriceInput';
import { Step } from '../kit/Step';
import { useFinancing } from '../loan/useFinancing';
import { failures, income as messages } from './messages';

const kinds = [
  { label: messages.salariedLabel, value: 'SALARIED' },
  { label: messages.nonSalariedLabel, value: 'SELF_EMPLOYED' },
] as const;

export function IncomeSelection({ navigation }: ScreenProps) {
  const { journey, product, ...entry } = useFinancing();
  const [monthlyIncome, setMonthlyIncome] = useState(journey.monthlyIncome);
  const [employmentType, setEmploymentType] = useState(journey.employmentType ?? 'SALARIED');
  const minValue =
    employmentType === 'SALARIED'
      ? product?.minSalariedIncome || getConfigs('CAR_FINANCE_MIN_SALARIED_INCOME')
      : product?.minSelfEmployedIncome || getConfigs('CAR_FINANCE_MIN_SELF_EMPLOYED_INCOME');
  const maxValue = getConfigs('CAR_FINANCE_MAX_INCOME');
  const isRight = Boolean(monthlyIncome && monthlyIncome >= minValue && monthlyIncome <= maxValue);
  const bounds = { ...messages.error, values: { minValue, maxValue } };
  const goOn = () => {
    journey.setState({ monthlyIncome, employmentType });
    goToStep(navigation, 'ExistingAutoLoan');
  };
  return (
    <Step
      testID="incomeSelection"
      navigation={navigation}
      title={messages.title}
      keyboardInset={250}
      next={isRight && product && { label: messages.nextLabel, onPress: goOn }}
    >
      {product && (
        <>
          <OptionList
            label={messages.employmentTypeLabel}
            options={kinds}
            value={employmentType}
            onSelect={({ value }) => setEmploymentType(value)}
          />
          <Appear from="below" duration={500} delay={500}>
            <PriceInput
              label={messages.heading}
              placeholder={messages.placeholder}
              value={monthlyIncome}
              setValue={setMonthlyIncome}
              {...(monthlyIncome && !isRight ? { error: bounds } : { note: bounds })}
            />
          </Appear>
        </>
      )}
      {!product && (
        <LoadState entry={entry} loading={<Loader />} failed={failures.productsFailed} empty={failures.noProducts} />
      )}
    </Step>
  );
}
