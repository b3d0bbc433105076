import { createServiceRequest } from '../../shell/request';
import { REDEMPTION_PROMO_DOMAINS } from '../../shell/serviceDomains';

/** Requests to the service that hands out promo codes and hears of what is used elsewhere. */
export const RedemptionPromoClient = createServiceRequest('redemptionPromoDomain', REDEMPTION_PROMO_DOMAINS, () => ({
  shouldTransformBody: false,
  parseError: true,
}));
