/*
 * Runs the need analysis as a wizard inside a single screen. The reducer holds the current step
 * and the choices, the steps report to it through callbacks, and the calculator's request, sent
 * from Register, leads to Success. The choices live here because most steps are unmounted when
 * they are left.
 */
import { Activity, useContext, useEffect, useReducer, useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { ScrollContext } from '../../kit/useInSight';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useInnerBack } from '../../shell/navigation/useInnerBack';
import { usePageOutcome } from '../../shell/navigation/usePageOutcome';
import { logScreen } from '../../shell/telemetry';
import { useNeedAnalysisCalculator } from '../needAnalysisCalculator';
import { Calculator } from './Calculator';
import { LifeStage } from './LifeStage';
import { Register } from './Register';
import { StepHeader } from './StepHeader';
import { Success } from './Success';
import { firstState, reduce, stepNames, steps } from './wizard';

const messages = messagesOf('app.screens.NeedAnalysisToolScreen', {
  header: 'Need Analysis Tool',
});

/** From a stage of life and a need to what it would cost, in four steps on one page. */
export default function NeedAnalysisToolScreen({ navigation }: ScreenProps) {
  const [state, dispatch] = useReducer(reduce, firstState);
  const { activeStep, lifeStageId, planId } = state;
  const changeStep = (payload: number) => dispatch({ type: 'CHANGE_STEP', payload });
  // Counts on the steps being numbered in the order in which they are shown.
  const goOn = () => changeStep(activeStep + 1);
  const calculator = useNeedAnalysisCalculator();
  // Serves the header, the steps' buttons and the navigation alike. The reset goes with the step,
  // so that no outcome of the request is left over for the step before.
  const goBack = () => {
    calculator.reset(); // the result, or the request for it
    changeStep(activeStep - 1);
  };
  // Step 0 has nothing before it; undefined leaves going back to the screen and the navigation.
  const ownBack = activeStep ? goBack : undefined;
  useInnerBack(navigation, ownBack);
  // Success is reached by an outcome only; Register is given no goOn.
  const send = usePageOutcome(calculator, { onSuccess: () => changeStep(steps.Success) });

  // biome-ignore lint/correctness/useExhaustiveDependencies: tells of each arrival at a step
  useEffect(() => {
    // Step 0 is not logged. Arriving at a step again after going back is logged again.
    if (activeStep) logScreen({ name: stepNames[activeStep] ?? '', params: { lifeStageId, planId } });
  }, [activeStep]);

  const isDone = activeStep === steps.Success;
  const isRegistering = activeStep === steps.Register;
  const [hasRegistered, setHasRegistered] = useState(false);
  // Setting state during render makes React render again before it shows anything, and the second
  // condition stops that from repeating. The flag is never cleared, so Register is mounted at the
  // first arrival and stays mounted from then on.
  if (isRegistering && !hasRegistered) setHasRegistered(true);
  // A hidden Activity keeps the form's state, which is why Register is hidden where the other
  // steps are removed. PageTop has the step as its key and is therefore mounted anew at each
  // change.
  return (
    <Screen
      testID="needAnalysisToolScreen"
      navigation={navigation}
      headerTitle={messages.header}
      iconType={isDone ? 'home' : 'back'}
      onMenuIconPress={isDone ? () => goTo(navigation, 'home') : undefined}
      onBackPress={ownBack}
      contentHeader={<StepHeader activeStep={activeStep} />}
      overlay={calculator.submitting && <LoadingOverlay />}
    >
      <PageTop key={activeStep} />
      {activeStep === steps.LifeStage && (
        <LifeStage
          selectedLifeStageId={lifeStageId}
          onStageChange={(payload) => dispatch({ type: 'CHANGE_LIFE_STAGE', payload })}
          selectedPlanId={planId}
          onPlanChange={(payload) => dispatch({ type: 'SELECT_PLAN', payload })}
          onNextPress={goOn}
        />
      )}
      {activeStep === steps.Calculator && (
        <Calculator
          lifeStageId={lifeStageId}
          planId={planId}
          onChangeInputValues={(payload) => dispatch({ type: 'SELECT_INPUT_VALUES', payload })}
          onBackPress={goBack}
          onNextPress={goOn}
        />
      )}
      {/* Out of sight after a step back, with all that was entered. */}
      {hasRegistered && (
        <Activity mode={isRegistering ? 'visible' : 'hidden'}>
          <Register
            error={calculator.error}
            onSubmit={(values) =>
              send(() => calculator.submit({ ...values, planId: planId ?? '', inputValues: state.inputValues }))
            }
            onBackPress={goBack}
          />
        </Activity>
      )}
      {isDone && (
        <Success
          onBackPress={goBack}
          onSendAdvisor={() => goTo(navigation, 'sendAdvisor', { planId: planId ?? undefined })}
        />
      )}
    </Screen>
  );
}

/** Each step is read from its top, however far the one before was scrolled. */
function PageTop() {
  const scroll = useContext(ScrollContext);
  // The scroll ref stays the same from step to step, so it is the new mount that makes this run
  // again. Without a scroll view nothing happens.
  useEffect(() => scroll?.current?.scrollTo({ y: 0, animated: false }), [scroll]);
  return null;
}
