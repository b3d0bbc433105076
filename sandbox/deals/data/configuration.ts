import { RIDE_TOKEN } from '../rides';
import { OWNER_KEY } from '../service';

/** Records travel as JSON text, like everything that an editor types. */
const configuration = {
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

/** The client whose screens are those made for the partner bank. */
export const BANK_CLIENT = 'sandbox-bank';

const bankConfiguration = {
  ...configuration,
  templates: JSON.stringify({
    screen: 'dovrin',
    entityListing: 'dovrin',
    entityCard: 'dovrin',
    branchListing: 'dovrin',
    associationDetail: 'flat',
    productListing: 'halfWidth',
    discountValue: 'squared',
  }),
};

/** The client that starts car finance. */
export const CAR_CLIENT = 'sandbox-cars';

const carConfiguration = {
  ownerKey: OWNER_KEY,
  language: 'en',
  country: 'Pakistan',
  domain: '/brisko/main/',
  carFinanceDomain: '/brisko/cars',
  MERROW_DOMAIN: '/brisko/recognition',
  templates: '{"screen":"dovrin"}',
};

/** The client that starts the branch locator by itself. */
const LOCATOR_CLIENT = 'sandbox-locator';

const locatorConfiguration = {
  ownerKey: OWNER_KEY,
  language: 'en',
  country: 'Pakistan',
  domain: '/brisko/main/',
  sdkId: 'sandbox-bank-places',
  uberClientId: 'sandbox-client',
  uberServerToken: RIDE_TOKEN,
  templates: '{"screen":"dovrin"}',
};

const ofClients: Record<string, object> = {
  [LOCATOR_CLIENT]: locatorConfiguration,
  [BANK_CLIENT]: bankConfiguration,
  [CAR_CLIENT]: carConfiguration,
};

/** What the SDK is told at its start, by its host's client id. */
export const configurationOf = (client: unknown): object => ofClients[String(client)] ?? configuration;
