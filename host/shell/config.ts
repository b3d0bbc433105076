/*
 * Builds one object of constants while the module loads: start route, log switches, service
 * addresses, contact details and limits. The portal address is normalised first, because the share
 * links are derived from it. Expo writes the EXPO_PUBLIC_ settings into the bundle when it is
 * built, so a changed setting takes effect only with a new bundle, and each must be read by its
 * full process.env name to be replaced. Where a setting is undefined, the value after "??"
 * applies.
 */
import { absoluteUrl } from '../../platform/links';

/**
 * The host app's constants. Addresses of services are settings of the build (EXPO_PUBLIC_...): the app itself knows no
 * server, and only the start script of a development machine points it to the stand-in.
 */
const portalSetting = process.env.EXPO_PUBLIC_CLIENT_PORTAL ?? 'https://portal.varnellife.example';
// A browser ends an address without a path with "/".
const portal = absoluteUrl(portalSetting).replace(/\/+$/, '');
/**
 * The portal has lost its trailing slashes by now, so this join puts exactly one slash before
 * "app".
 */
const share = `${portal}/app`;
/**
 * Kept apart from the object because four entries use it: both numbers and both labels. An object
 * literal cannot refer to its own fields while it is being built.
 */
const smsNumber = '8655';

/**
 * "as const" keeps the literal types and makes the fields readonly for the compiler alone; nothing
 * freezes the object at run time.
 */
export const config = {
  initialRouteName: 'home',
  initialRouteParams: {},

  LOG_API: false,
  LOG_ANALYTICS: true,
  LOG_LOCAL_STORAGE: false,

  API_DOMAIN: process.env.EXPO_PUBLIC_API_DOMAIN ?? 'https://api.varnellife.example/qv2api',
  CLIENT_PORTAL: portal,

  SHARE_URL_ANDROID: share,
  SHARE_URL_IOS: share,
  SHARE_TITLE: 'Share Varnel Life',
  SHARE_MSG:
    'Hi, \n\nI am using Varnel Life Quillo App and found it very interesting.I would like to recommend you to try this app as well. \n',

  FACEBOOK_PAGE: 'https://www.facebook.com/varnellife.example',
  TWITTER_PAGE: 'https://twitter.com/varnellife_example',
  YOUTUBE_PAGE: 'https://www.youtube.com/@varnellife.example',
  INSTA_PAGE: 'https://www.instagram.com/varnellife.example',
  EMAIL: 'care@varnellife.example',
  CLAIM_EMAIL: 'claims@varnellife.example',
  WEBSITE: 'https://www.varnellife.example',
  PHONE: '(021) 111-VARNEL (111-827-635)',
  PHONE_CALL: '+9221111827635',
  FAX: '(021) 3555-0199',
  SMS_NUMBER: smsNumber,
  SMS_NUMBER_LABEL: `Send sms to ${smsNumber}`,
  SMS_TEXT: 'VARNEL ',
  HOT_LINE: '(021) 111-827-635',
  WHATS_APP: '+920000000000',

  ISLAMIC_WEBSITE: 'https://www.sorvani.example',
  ISLAMIC_FACEBOOK_PAGE: 'https://www.facebook.com/sorvani.example',
  ISLAMIC_TWITTER_PAGE: 'https://twitter.com/sorvani_example',
  ISLAMIC_EMAIL: 'care@sorvani.example',
  ISLAMIC_PHONE: '(021) 111-SORVANI (111-767-826)',
  ISLAMIC_PHONE_CALL: '+9221111767826',
  ISLAMIC_FAX: '(021) 3555-0198',
  ISLAMIC_SMS_NUMBER: smsNumber,
  ISLAMIC_SMS_NUMBER_LABEL: `Send sms to ${smsNumber}`,

  FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID ?? '000000000000000',
  FACEBOOK_PERMISSIONS: ['email', 'public_profile'],
  CONFIRMATION_TIME_LIMIT: 5000,
  DUPLICATE_DOCS_AMOUNT: 500,
  ADDRESS: 'Varnel House, 14 Harbour Road, Clifton, Karachi',
  VERSION: '2.3.0',
  DROPDOWN_LIMIT: 0,
  FALLBACK_IP_ADDRESS: '192.0.2.1',
  CALL_CENTRE_NUMBER: '021-111-827-635',
  VANTOR_HOTLINE: '(021) 111-826-867',
  VANTOR_HOTLINE_CALL: '021111826867',
  BRISKO_CLIENT_ID: 'com.varnel.quillo',
  VOUCH365_TOKEN: process.env.EXPO_PUBLIC_VOUCH365_TOKEN ?? 'vouch365-token',
  HEAD_OFFICE_NAME: 'Varnel House',
  HEAD_OFFICE_LAT: 24.8138,
  HEAD_OFFICE_LONG: 67.0299,
  APPLE_EMAIL_DOMAIN: 'privaterelay.example',
} as const;
