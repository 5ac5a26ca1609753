const { version } = require('./package.json');

/** What a build sets; README.md tells of it. App/config has the same defaults for what the app reads too. */
const setting = process.env;
const mapsKey = setting.EXPO_PUBLIC_MAPS_KEY;
const linkHosts = [
  setting.EXPO_PUBLIC_LINK_HOST || 'link.domvela.example',
  setting.EXPO_PUBLIC_SISTER_LINK_HOST || 'link.mondavio.example',
  setting.EXPO_PUBLIC_SHORT_LINK_HOST || 'app.mondavio.example',
];

/** The stores take each number once. */
const buildNumber = setting.BUILD_NUMBER || '1';

const operation = ['AppFunctionality'];
const reports = [...operation, 'Analytics'];
const offers = [...reports, 'DeveloperAdvertising'];
/** What the products are recommended by. */
const taste = 'ProductPersonalization';

/**
 * What iPhones tell of the data that leaves the app, all of it under the customer's account: each
 * kind, and what it is used for.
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
  SearchHistory: [...reports, taste],
  ProductInteraction: [...offers, taste],
  UserID: [...offers, taste],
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
  userInterfaceStyle: 'light',
  icon: './App/assets/images/app-icon.png',
  android: {
    package: 'com.domvela.app',
    versionCode: Number(buildNumber),
    googleServicesFile: setting.GOOGLE_SERVICES_FILE || undefined,
    adaptiveIcon: {
      foregroundImage: './App/assets/images/adaptive-icon.png',
      backgroundColor: '#193E6D',
    },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: linkHosts.map((host) => ({ scheme: 'https', host })),
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    // Only React Native's tools for developers draw over other apps.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
  },
  ios: {
    bundleIdentifier: 'com.domvela.app',
    buildNumber,
    appleTeamId: setting.APPLE_TEAM_ID || undefined,
    supportsTablet: false,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    // It encrypts only what it sends, with the system's own means.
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
    './scripts/plugins/noBackup.cjs',
    './scripts/plugins/httpClients.cjs',
    './scripts/plugins/onlyNewIntents.cjs',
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
        microphonePermission: false,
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
        // Never asked for; the App Store wants the reason because the library could.
        motionUsagePermission:
          'Domvela memakai sensor gerak agar lokasi Anda dan arah foto lebih tepat.',
      },
    ],
    [
      'expo-notifications',
      {
        icon: './App/assets/images/notification-icon.png',
        color: '#193E6D',
        defaultChannel: setting.EXPO_PUBLIC_NOTIFICATION_CHANNEL || 'domvela',
        enableBackgroundRemoteNotifications: true,
      },
    ],
    ...(mapsKey
      ? [['react-native-maps', { androidGoogleMapsApiKey: mapsKey, iosGoogleMapsApiKey: mapsKey }]]
      : []),
  ],
  experiments: { reactCompiler: true },
};
