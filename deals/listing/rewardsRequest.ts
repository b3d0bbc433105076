import { createServiceRequest } from '../shell/request';
import { REWARDS_DOMAINS } from '../shell/serviceDomains';

/** Asks the service behind the points catalogue, which reads plain keys. */
export const rewardsRequest = createServiceRequest('rewardsDomain', REWARDS_DOMAINS, () => ({
  shouldTransformBody: false,
}));
