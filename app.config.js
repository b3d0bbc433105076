const assert = require('node:assert');
const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withPodfile,
  withPodfileProperties,
} = require('expo/config-plugins');

// What differs from build to build comes from the environment; no key and no key file lives in the repository.
//   GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST    paths of Firebase's files (analytics, crashes, push)
//   EXPO_PUBLIC_FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN Facebook sign-in and events
//   EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID, EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID  Google sign-in
//   GOOGLE_MAPS_ANDROID_KEY                            maps on Android
//   EXPO_PUBLIC_API_DOMAIN                             the insurer's server
//   EXPO_PUBLIC_CLIENT_PORTAL                          the insurer's web pages that a wallet's payment goes through
//   EXPO_PUBLIC_VOUCH365_TOKEN                         the deals SDK's access to the partner Vouch365
//   EXPO_PUBLIC_DEALS_DOMAIN                           the deals SDK's main service, ending with "/"
//   EXPO_PUBLIC_PARTNER_API_DOMAIN, EXPO_PUBLIC_PARTNER_PAGES_DOMAIN  the partner that redeems some deals itself
//   EXPO_PUBLIC_GOOGLE_MAPS_DOMAIN                     another address of the map provider's web services
//   EXPO_PUBLIC_GOOGLE_PLACES_KEY                      city and place search of the deals SDK
//   EXPO_PUBLIC_UBER_CLIENT_ID, EXPO_PUBLIC_UBER_SERVER_TOKEN  ride estimates
//   EXPO_PUBLIC_RIDES_DOMAIN                           another address of the ride partner
//   EXPO_PUBLIC_MAP_TILES, EXPO_PUBLIC_MAP_CREDIT      map pictures of the web build other than OpenStreetMap's
const env = process.env;

/** Android tells whether an address can be opened only for the schemes an app names. */
const withOpenedSchemes = (config, schemes) =>
  withAndroidManifest(config, (result) => {
    const { manifest } = result.modResults;
    const intent = schemes.map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return result;
  });

/** The app is English and reads from left to right, also on a phone set to Urdu. */
const withLeftToRight = (config) =>
  withAndroidManifest(config, (result) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    application['android:supportsRtl'] = 'false';
    application['tools:replace'] = 'android:supportsRtl'; // Facebook's library says otherwise
    return result;
  });

/** Android draws a notification's icon in white, by its shape alone: the app's own would be a square. */
const withNotificationIcon = (config, icon) => {
  const withPicture = withDangerousMod(config, [
    'android',
    (result) => {
      const { projectRoot, platformProjectRoot } = result.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/res/drawable');
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(projectRoot, icon), join(folder, 'notification_icon.xml'));
      return result;
    },
  ]);
  return withAndroidManifest(withPicture, (result) => {
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(
      AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults),
      'com.google.firebase.messaging.default_notification_icon',
      '@drawable/notification_icon',
      'resource',
    );
    return result;
  });
};

/** Firebase is linked in every build. Its Swift packages refuse static frameworks, its pods don't. */
const withStaticPods = (config) => {
  const withLinkage = withPodfileProperties(config, (result) => {
    result.modResults['ios.useFrameworks'] = 'static';
    return result;
  });
  return withPodfile(withLinkage, (result) => {
    const podfile = result.modResults;
    const setting = '$RNFirebaseDisableSPM = true\n';
    if (!podfile.contents.startsWith(setting)) podfile.contents = setting + podfile.contents;
    return result;
  });
};

/** Each system has a Firebase file of its own. Whoever builds for one of them needs only that one. */
const withFirebaseFile = (config, [system, variable]) =>
  withDangerousMod(config, [
    system,
    (result) => {
      assert(env[variable], `${variable} is missing: with Firebase each system needs its own file.`);
      return result;
    },
  ]);

const MICROPHONE = 'You can say what you are looking for instead of typing it.';
const SCHEMES = ['tel', 'mailto', 'sms', 'uber'];

module.exports = ({ config }) => {
  const facebookId = env.EXPO_PUBLIC_FACEBOOK_APP_ID;
  assert(!facebookId || env.FACEBOOK_CLIENT_TOKEN, 'Facebook needs its FACEBOOK_CLIENT_TOKEN as well.');
  const googleIosId = env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;
  const hasFirebase = Boolean(env.GOOGLE_SERVICES_JSON || env.GOOGLE_SERVICE_INFO_PLIST);
  return {
    ...config,
    android: { ...config.android, googleServicesFile: env.GOOGLE_SERVICES_JSON },
    ios: {
      ...config.ios,
      usesAppleSignIn: true,
      googleServicesFile: env.GOOGLE_SERVICE_INFO_PLIST,
      // Push messages. A build for the store gets "production" when it is signed.
      entitlements: env.GOOGLE_SERVICE_INFO_PLIST && { 'aps-environment': 'development' },
      infoPlist: {
        ...config.ios?.infoPlist,
        // Firebase would record the address of each request, and some hold identity and policy numbers. On Android its
        // config plugin would do the same, so that is left out.
        firebase_performance_instrumentation_enabled: false,
        LSApplicationQueriesSchemes: SCHEMES,
        NSCameraUsageDescription:
          'You can photograph the papers that a claim needs, and scan the codes of vouchers and offers.',
        NSPhotoLibraryUsageDescription: 'You can choose pictures of the papers that a claim needs.',
      },
    },
    plugins: [
      ...(config.plugins ?? []),
      [withOpenedSchemes, SCHEMES],
      withLeftToRight,
      [withNotificationIcon, './host/images/app/notification.xml'],
      withStaticPods,
      'expo-system-ui',
      ['expo-secure-store', { faceIDPermission: false }],
      'expo-apple-authentication',
      ['expo-camera', { microphonePermission: MICROPHONE, recordAudioAndroid: false }],
      ['expo-local-authentication', { faceIDPermission: false }],
      [
        'expo-speech-recognition',
        {
          microphonePermission: MICROPHONE,
          speechRecognitionPermission: 'What you say becomes the text of a search.',
        },
      ],
      [
        'expo-location',
        {
          locationWhenInUsePermission: 'Your position shows branches and offers near you.',
          locationAlwaysPermission: false,
          locationAlwaysAndWhenInUsePermission: false,
          motionUsagePermission: false,
        },
      ],
      ['expo-sensors', { motionPermission: false }], // the compass needs none
      ['expo-tracking-transparency', { userTrackingPermission: 'This helps us to measure how the app is found.' }],
      '@react-native-community/datetimepicker',
      // Without any key Google's map ends the app; with a wrong one it stays empty.
      ['react-native-maps', { androidGoogleMapsApiKey: env.GOOGLE_MAPS_ANDROID_KEY || 'none' }],
      ...(hasFirebase
        ? [
            '@react-native-firebase/app',
            '@react-native-firebase/crashlytics',
            [withFirebaseFile, ['android', 'GOOGLE_SERVICES_JSON']],
            [withFirebaseFile, ['ios', 'GOOGLE_SERVICE_INFO_PLIST']],
          ]
        : []),
      ...(googleIosId
        ? [['@react-native-google-signin/google-signin', { iosUrlScheme: googleIosId.split('.').reverse().join('.') }]]
        : []),
      ...(facebookId
        ? [
            [
              'react-native-fbsdk-next',
              {
                appID: facebookId,
                clientToken: env.FACEBOOK_CLIENT_TOKEN,
                displayName: config.name,
                scheme: `fb${facebookId}`,
                isAutoInitEnabled: true,
                autoLogAppEventsEnabled: false,
                advertiserIDCollectionEnabled: false,
              },
            ],
          ]
        : []),
    ],
  };
};
