import type { ImageRequireSource } from 'react-native';

const registry = {
  cameraFocus: require('./cameraFocus.png'),
  carExteriorIcon: require('./carExteriorIcon.png'),
  carFinanceHeader: require('./carFinanceHeader.webp'),
  carInteriorIcon: require('./carInteriorIcon.png'),
  city: require('./city.png'),
  defaultCover: require('./defaultCover.webp'),
  docsBankStatement: require('./docsBankStatement.png'),
  docsCnic: require('./docsCnic.png'),
  docsIncome: require('./docsIncome.png'),
  docsPhoto: require('./docsPhoto.png'),
  facebookIcon: require('./facebookIcon.png'),
  googleIcon: require('./googleIcon.png'),
  instagramIcon: require('./instagramIcon.png'),
  itunesIcon: require('./itunesIcon.png'),
  logoThumb: require('./logoThumb.png'),
  mapMarker: require('./mapMarker.png'),
  masterCard: require('./masterCard.png'),
  noAssociatedDeals: require('./noAssociatedDeals.png'),
  noData: require('./noData.png'),
  noSelfDeals: require('./noSelfDeals.png'),
  phoneIcon: require('./phoneIcon.png'),
  playStoreIcon: require('./playStoreIcon.png'),
  poweredByGoogle: require('./poweredByGoogle.png'),
  qrcode: require('./qrcode.png'),
  twitterIcon: require('./twitterIcon.png'),
  uberIcon: require('./uberIcon.png'),
  uberLogo: require('./uberLogo.png'),
  userDefaultImage: require('./userDefaultImage.png'),
  visa: require('./visa.png'),
  zelmoEyes: require('./zelmoEyes.png'),
  zelmoEyesReverse: require('./zelmoEyesReverse.png'),
};

export type ImageTitle = keyof typeof registry;

/** The pictures that come with the SDK, by title. */
export const BundledImages = registry as Record<ImageTitle, ImageRequireSource>;
