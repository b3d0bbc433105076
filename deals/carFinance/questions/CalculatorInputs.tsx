import { useEffect, useState } from 'react';
import { useHoldPresses } from '../../../platform/screen/PressGuard';
import { useLatest } from '../../../platform/useLatest';
import { Appear } from '../../kit/Appear';
import { LoadFailure } from '../../kit/LoadFailure';
import type { ScreenProps } from '../../shell/navigation/types';
import { OptionList } from '../inputs/OptionList';
import { PriceInput } from '../inputs/PriceInput';
import { Step } from '../kit/Step';
import { calculatorConfigs, useEligibilityCheck } from '../loan/domains';
import type { AnswerValue } from '../loan/records';
import { useFinancing } from '../loan/useFinancing';
import { creditCards, failures } from './messages';
import { type Outcome, useRefusal } from './outcome';

type Answer = [key: string, value: AnswerValue];

/** Asks what the server still has to know, one question after the other, and then whether there is a loan. */
export function CalculatorInputs({ navigation, outcome }: ScreenProps & { outcome: Outcome }) {
  const { journey, fieldsWith, termsFieldsWith } = useFinancing();
  const refuse = useRefusal(navigation, outcome);
  const [given, setGiven] = useState<Answer[]>([]);
  const [amounts, setAmounts] = useState<Record<string, number>>({});
  const answers = Object.fromEntries(given);
  const { data, fetching, error, reload } = calculatorConfigs.useEntry(termsFieldsWith(answers));
  const question = data.missingCriteria;
  const isComplete = Boolean(data.configuration);

  const { check, giveUp, isChecking, hasFailed, retry } = useEligibilityCheck(({ isEligible }) => {
    if (!navigation.isFocused()) return;
    if (!isEligible) {
      takeBack(); // the last question stands open again behind the message
      return refuse();
    }
    journey.setState({ calculatorConfigs: answers });
    outcome.goOn(navigation);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each set of answers that leaves no question
  useEffect(() => {
    if (isComplete && navigation.isFocused()) check(fieldsWith({}, answers));
  }, [isComplete]);

  // The next question takes the place of the one that was pressed. A second press must not answer it too.
  const holdPresses = useHoldPresses();
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever it changes
  useEffect(holdPresses, [question?.key]);

  const takeBack = () => {
    giveUp();
    setGiven((all) => all.slice(0, -1));
  };
  const latest = useLatest({ given, takeBack });
  useEffect(() => {
    let hasLeft = false;
    const stops = [
      navigation.addListener('blur', () => {
        hasLeft = true;
      }),
      // Who comes back finds the last question again. If none was asked, this screen has nothing to show.
      navigation.addListener('focus', () => {
        if (!hasLeft) return;
        if (latest.current.given.length) latest.current.takeBack();
        else navigation.goBack();
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);

  const answer = (value: AnswerValue) => question && setGiven([...given, [question.key, value]]);
  const amount = question?.dataType === 'price' ? amounts[question.key] : undefined;
  return (
    <Step
      testID="calculatorInputs"
      navigation={navigation}
      onBackPress={given.length ? takeBack : undefined}
      title={question?.label ?? ''}
      description={question?.description}
      isBusy={fetching || isChecking}
      next={Boolean(amount) && { label: creditCards.nextLabel, onPress: () => amount && answer(amount) }}
    >
      {question && (
        <Appear key={question.key} from="below" duration={500}>
          {question.dataType === 'price' ? (
            <PriceInput
              label={question.label}
              value={amount}
              setValue={(value) => setAmounts({ ...amounts, [question.key]: value })}
            />
          ) : (
            <OptionList
              options={question.options}
              optionSuffix={question.optionSuffix}
              onSelect={({ value }) => answer(value)}
            />
          )}
        </Appear>
      )}
      {error ? <LoadFailure message={failures.questionFailed} onRetry={reload} /> : null}
      {hasFailed && <LoadFailure message={failures.checkFailed} onRetry={retry} />}
    </Step>
  );
}
