import { useInitialPropsUser } from '../../shell/initialProps';
import { Steps } from '../kit/Steps';
import { ApplicationReview } from './ApplicationReview';
import { ApplicationSuccess } from './ApplicationSuccess';
import { BranchSelection } from './BranchSelection';
import { UserDetails } from './UserDetails';

const steps = { UserDetails, BranchSelection, Review: ApplicationReview, Success: ApplicationSuccess };

/** Applies for the loan of the chosen plan. Only a customer whom the host doesn't know is asked who they are. */
export function LeadGenerationFlow() {
  const user = useInitialPropsUser();
  return <Steps steps={steps as never} first={user?.id ? 'BranchSelection' : 'UserDetails'} />;
}
