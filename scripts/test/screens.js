const { configure } = require('@testing-library/react-native');
const { NativeModulesProxy } = require('expo-modules-core');
const { AppState, NativeModules } = require('react-native');

// Tests run as in a build of the app, not as in Expo's own app, which lacks some services.
jest.mock('expo/src/environment/ExpoGo', () => ({ isRunningInExpoGo: () => false }));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-safe-area-context', () => ({
  ...jest.requireActual('react-native-safe-area-context'),
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
}));
// An animation starts by a command to its native view, which tests don't have.
jest.mock('lottie-react-native', () => ({ __esModule: true, default: 'LottieView' }));
// Long lists render only the rows that they have room for.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 195, height: 100 }),
}));

AppState.currentState = 'active';

// Stand-ins for native modules that libraries call directly.
Object.assign(NativeModules, { RNCWebViewModule: {}, RNMapsAirModule: {} });
Object.assign(globalThis.expo.modules, {
  ExpoNotificationChannelManager: {},
  ExpoNotificationChannelGroupManager: {},
});
const { ExpoLocation, ExpoNetwork, ExpoSecureStore } = NativeModulesProxy;
const { ExpoNotificationsEmitter, ExpoNotificationsHandlerModule } = NativeModulesProxy;
ExpoNotificationsEmitter.getLastNotificationResponse = () => null;
// Without these mocks, the `addListener` of the modules' class is used, which works.
for (const service of [ExpoNotificationsEmitter, ExpoNotificationsHandlerModule])
  delete service.addListener;
ExpoLocation.enableNetworkProviderAsync = async () => {};
ExpoLocation.getCurrentPositionAsync = async () => ({
  coords: { latitude: -6.19, longitude: 106.76 },
});
ExpoNetwork.getNetworkStateAsync = async () => ({ isConnected: true, isInternetReachable: true });
const secrets = new Map();
Object.assign(ExpoSecureStore, {
  getValueWithKeyAsync: async (key) => secrets.get(key) ?? null,
  setValueWithKeyAsync: async (value, key) => void secrets.set(key, value),
  deleteValueWithKeyAsync: async (key) => void secrets.delete(key),
});
// The shopper grants every permission.
const granted = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };
for (const service of Object.values(NativeModulesProxy))
  for (const name of Object.keys(service))
    if (/PermissionsAsync$/.test(name)) service[name] = async () => granted;

// React reads the time very often, and Jest's mock would record every call.
performance.now = () => Date.now();

// On a busy machine, it can take long until a screen shows what a test looks for.
configure({ asyncUtilTimeout: 60_000 });
