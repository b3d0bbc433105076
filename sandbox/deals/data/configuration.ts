import { RIDE_TOKEN } from '../rides';
import { OWNER_KEY } from '../service';

/** What the SDK is told at its start. Records travel as JSON text, like everything that an editor types. */
export const configuration = {
  ownerKey: OWNER_KEY,
  language: 'en',
  country: 'Pakistan',
  sdkLevel: '3',
  domain: '/brisko/main/',
  analyticsDomain: '/brisko/analytics/',
  rewardsDomain: '/brisko/rewards/',
  notificationDomain_v2: '/brisko/notification',
  redemptionPromoDomain: '/brisko/promo',
  theme: '{}',
  messages: '{}',
  images: '{}',
  templates: '{"discountValue":"squared","productCard":"halfWidth"}',
  disabledFeatures: '[]',
  featuredCountries: '["Pakistan"]',
  customerSupportPhone: '+92 21 00001101',
  phoneNumber: '111222333',
  to: 'care@deals.example',
  cc: '',
  contactUserName: 'Varnel Life customer',
  ASSOCIATION_APPLY: 'screen',
  uberClientId: 'sandbox-client',
  uberServerToken: RIDE_TOKEN,
  downloadUrl: 'https://www.varnellife.example/app',
};

/** The client that starts car finance. */
export const CAR_CLIENT = 'sandbox-cars';

export const carConfiguration = {
  ownerKey: OWNER_KEY,
  language: 'en',
  country: 'Pakistan',
  domain: '/brisko/main/',
  carFinanceDomain: '/brisko/cars',
  MERROW_DOMAIN: '/brisko/recognition',
  templates: '{"screen":"dovrin"}',
};
