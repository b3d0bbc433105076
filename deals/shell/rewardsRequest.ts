import { createServiceRequest } from './request';
import { REWARDS_DOMAINS } from './serviceDomains';

/** Asks the service behind the points catalogue, which reads plain keys. */
export const rewardsRequest = createServiceRequest('rewardsDomain', REWARDS_DOMAINS, () => ({
  shouldTransformBody: false,
}));
