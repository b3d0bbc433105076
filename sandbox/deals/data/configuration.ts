import { OWNER_KEY } from '../service';

/** What the SDK is told at its start. Records travel as JSON text, like everything that an editor types. */
export function configuration(url: string) {
  const at = (path: string) => new URL(`/brisko/${path}`, url).href;
  return {
    ownerKey: OWNER_KEY,
    language: 'en',
    country: 'Pakistan',
    sdkLevel: '3',
    domain: at('main/'),
    analyticsDomain: at('analytics/'),
    rewardsDomain: at('rewards/'),
    notificationDomain_v2: at('notification'),
    redemptionPromoDomain: at('promo'),
    theme: '{}',
    messages: '{}',
    images: '{}',
    templates: '{"discountValue":"squared","productCard":"halfWidth"}',
    disabledFeatures: '[]',
    featuredCountries: '["Pakistan"]',
    customerSupportPhone: '+92 21 00001101',
    to: 'care@deals.example',
    cc: '',
    contactUserName: 'Varnel Life customer',
    downloadUrl: 'https://www.varnellife.example/app',
  };
}
