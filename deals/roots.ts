// Everything the SDK can be started as. The host loads it as one piece, and only when it is opened.
export { CarFinanceRoot } from './carFinance/CarFinanceRoot';
export { LocatorRoot } from './locator/standalone/LocatorRoot';
export { SdkRoot } from './shell/SdkRoot';
