const typescript = require('tsx/cjs/api');
const { version } = require('./package.json');

/** The app's own settings. An invalid one ends the build here. */
const { default: app } = typescript.require('./App/config/AppConfig', __filename);

/**
 * The hosts whose links open the app, without the sample hosts, which don't exist. Up to Android
 * 11, links open the app only if every one of these hosts names it in its assetlinks.json.
 */
const linkHosts = [app.domvelaLinkHost, app.mondavioLinkHost, app.mondavioAppLinkHost].filter(
  (host, index, hosts) => !host.endsWith('.example') && hosts.indexOf(host) === index,
);

/** Only builds for phones read these settings; README.md explains them. */
const { GOOGLE_SERVICES_FILE, APPLE_TEAM_ID } = process.env;
const buildNumber = process.env.BUILD_NUMBER || '1';
if (!/^[1-9]\d*$/.test(buildNumber))
  throw new Error(`BUILD_NUMBER is "${buildNumber}"; it has to be a whole number`);

/** The purposes for which data is collected, as Apple calls them. */
const operation = ['AppFunctionality'];
const reports = [...operation, 'Analytics'];
const offers = [...reports, 'DeveloperAdvertising'];
/** For data that product recommendations are based on. */
const personalization = 'ProductPersonalization';

/**
 * The App Store's privacy manifest: each kind of data that leaves the app, all of it linked to the
 * customer's account, and its purposes.
 */
const collected = {
  Name: offers,
  EmailAddress: offers,
  PhoneNumber: offers,
  PhysicalAddress: operation,
  PreciseLocation: operation,
  PaymentInfo: operation,
  OtherFinancialInfo: operation,
  PhotosorVideos: operation,
  OtherUserContent: operation,
  CustomerSupport: operation,
  PurchaseHistory: offers,
  SearchHistory: [...reports, personalization],
  ProductInteraction: [...offers, personalization],
  UserID: [...offers, personalization],
  DeviceID: offers,
  CrashData: operation,
  // The date of birth, the gender and the number of the identity card.
  OtherDataTypes: reports,
};

module.exports = {
  name: 'Domvela',
  slug: 'domvela',
  version,
  scheme: 'domvela',
  orientation: 'portrait',
  platforms: ['android', 'ios', 'web'],
  icon: './App/assets/images/app-icon.png',
  android: {
    package: 'com.domvela.app',
    versionCode: Number(buildNumber),
    googleServicesFile: GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: {
      foregroundImage: './App/assets/images/adaptive-icon.png',
      backgroundColor: '#193E6D',
    },
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      data: { scheme: 'https', host },
      category: ['BROWSABLE', 'DEFAULT'],
    })),
    allowBackup: false,
    // Only React Native's developer tools need the permission to draw over other apps.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
  },
  ios: {
    bundleIdentifier: 'com.domvela.app',
    buildNumber,
    appleTeamId: APPLE_TEAM_ID || undefined,
    supportsTablet: false,
    userInterfaceStyle: 'light',
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    // The app encrypts only its traffic, by the system's own HTTPS.
    config: { usesNonExemptEncryption: false },
    infoPlist: {
      // The language of the system's own menus and pickers.
      CFBundleDevelopmentRegion: 'id',
      CFBundleLocalizations: ['id'],
      // A long press saves a picture of a web page, such as the code to pay with.
      NSPhotoLibraryAddUsageDescription:
        'Domvela menyimpan gambar yang Anda pilih, misalnya kode QRIS, ke galeri.',
    },
    privacyManifests: {
      NSPrivacyTracking: false,
      NSPrivacyCollectedDataTypes: Object.entries(collected).map(([kind, purposes]) => ({
        NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${kind}`,
        NSPrivacyCollectedDataTypeLinked: true,
        NSPrivacyCollectedDataTypeTracking: false,
        NSPrivacyCollectedDataTypePurposes: purposes.map(
          (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
        ),
      })),
    },
  },
  web: {
    bundler: 'metro',
    output: 'single',
    name: 'Domvela',
    lang: 'id',
    favicon: './App/assets/images/app-icon.png',
  },
  plugins: [
    './scripts/plugins/registerAsDomvela.cjs',
    './scripts/plugins/onlySignedUpdates.cjs',
    './scripts/plugins/releaseKey.cjs',
    './scripts/plugins/wholeCode.cjs',
    './scripts/plugins/noBackup.cjs',
    './scripts/plugins/ownLook.cjs',
    './scripts/plugins/httpClients.cjs',
    './scripts/plugins/onlyNewIntents.cjs',
    './scripts/plugins/latePhotos.cjs',
    './scripts/plugins/spokenRoles.cjs',
    [
      'expo-splash-screen',
      {
        image: './App/assets/images/splash.png',
        imageWidth: 180,
        backgroundColor: '#ffffff',
      },
    ],
    [
      'expo-camera',
      {
        cameraPermission: 'Domvela memakai kamera untuk memindai kode dan mengambil foto.',
        microphonePermission: 'Domvela memakai mikrofon saat Anda merekam video di halaman web.',
        recordAudioAndroid: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Domvela membuka galeri agar Anda dapat memilih foto untuk dikirim.',
        microphonePermission: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission:
          'Domvela memakai lokasi Anda untuk mencari toko terdekat dan menandai alamat pengiriman.',
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        locationFullAccuracyPermission: false,
        // The app never uses motion data. The App Store wants a reason because the library could.
        motionUsagePermission:
          'Domvela memakai sensor gerak agar lokasi Anda dan arah foto lebih tepat.',
      },
    ],
    [
      'expo-notifications',
      {
        icon: './App/assets/images/notification-icon.png',
        color: '#193E6D',
        defaultChannel: app.notificationChannelId,
        enableBackgroundRemoteNotifications: true,
      },
    ],
    ...(app.googleMapApiKey
      ? [
          [
            'react-native-maps',
            {
              androidGoogleMapsApiKey: app.googleMapApiKey,
              iosGoogleMapsApiKey: app.googleMapApiKey,
            },
          ],
        ]
      : []),
  ],
  experiments: { reactCompiler: true },
};
