/*
 * Bundles the eligibility steps into one screen. The customer goes from EmploymentType to
 * EligibilityTerms to CarTypeSelection, and FlowProvider gets the route so that the last step can
 * read `nextRoute` from the flow's context.
 */
import { messagesOf } from '../../../platform/messages';
import type { ScreenProps } from '../../shell/navigation/types';
import { FlowProvider } from '../kit/flow';
import { flowScreen } from '../kit/flowScreen';
import { Steps } from '../kit/Steps';
import { CarTypeSelection } from './CarTypeSelection';
import { EligibilityTerms } from './EligibilityTerms';
import { EmploymentType } from './EmploymentType';
import type { NextRoutes } from './nextRoutes';

const messages = messagesOf('carFinance.screens.EligibilityScreen', {
  header: 'This is the EligibilityScreen screen!',
});

/**
 * The keys are the names that the steps pass to `goToStep`.
 */
const steps = { EmploymentType, EligibilityTerms, CarTypeSelection };

/** Whether a car loan is likely at all, without asking the server. */
const EligibilityFlow = ({ route }: ScreenProps<{ nextRoute: NextRoutes }>) => (
  <FlowProvider route={route}>
    <Steps steps={steps} />
  </FlowProvider>
);

export const EligibilityScreen = flowScreen(EligibilityFlow, messages.header, 'Eligibility Screen');
