/*
 * Shows a slider for each input of the chosen plan and reports their values to the owner. While a
 * thumb moves, only the local values change; the owner hears of it when the slide ends.
 */
import { useEffect, useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { FooterButtons } from '../../kit/FooterButtons';
import type { InputValues } from '../needAnalysisCalculator';
import { type PlanInputRecord, useNeedAnalysisPlanDetails } from '../needAnalysisConfigs';
import { CalculatorSliderCard } from './CalculatorSliderCard';
import { StepHeading } from './StepHeading';

const messages = messagesOf('app.screens.NeedAnalysisToolScreen Calculator', {
  title: '{title}',
  nextLabel: 'Next',
});

type Props = {
  lifeStageId: string | null;
  planId: string | null;
  /** Told the values of all sliders: the smallest ones at first, then whenever one was moved. */
  onChangeInputValues: (values: InputValues) => void;
  onBackPress: () => void;
  onNextPress: () => void;
};

/**
 * An input with the id 'a' and a range from 20 to 60 gives { a: 20 }.
 */
const smallest = (inputs: PlanInputRecord[]): InputValues =>
  Object.fromEntries(inputs.map(({ id, range }) => [id, range.min]));

export function Calculator({ lifeStageId, planId, onChangeInputValues, onBackPress, onNextPress }: Props) {
  // Without details the fallback is a new [] on every render. The effect below compares the joined
  // ids, since comparing the array itself would run it, and set state, without end.
  const { title, inputs = [] } = useNeedAnalysisPlanDetails({ stageId: lifeStageId, planId });
  const [values, setValues] = useState(() => smallest(inputs));
  // biome-ignore lint/correctness/useExhaustiveDependencies: other sliders start anew
  useEffect(() => {
    setValues(smallest(inputs));
    // Runs after mounting too, so the owner has a full set even if no slider is touched.
    onChangeInputValues(smallest(inputs));
  }, [inputs.map(({ id }) => id).join()]);
  // After a change of plan, one render comes before the effect, and range.min stands in for ids
  // that have no value yet. At the end of a slide the final value is merged in explicitly, as
  // values may still be the one of an earlier render.
  return (
    <>
      {title && <StepHeading>{{ ...messages.title, values: { title } }}</StepHeading>}
      {inputs.map(({ id, label, sliderType, range, step = 1 }) => (
        <CalculatorSliderCard
          key={id}
          heading={label}
          type={sliderType}
          {...range}
          step={step}
          value={values[id] ?? range.min}
          onValueChange={(value) => setValues((before) => ({ ...before, [id]: value }))}
          onSlidingComplete={(value) => onChangeInputValues({ ...values, [id]: value })}
        />
      ))}
      <FooterButtons onBackPress={onBackPress} onNextLabel={messages.nextLabel} nextEnabled onNextPress={onNextPress} />
    </>
  );
}
