const withMaps = require('react-native-maps/app.plugin.js').default;

/** The settings of the app that the native shells need as well; App/config has the same defaults. */
const {
  EXPO_PUBLIC_LINK_HOST = 'link.domvela.example',
  EXPO_PUBLIC_SISTER_LINK_HOST = 'link.mondavio.example',
  EXPO_PUBLIC_SHORT_LINK_HOST = 'app.mondavio.example',
  EXPO_PUBLIC_MAPS_KEY,
} = process.env;

const hosts = [EXPO_PUBLIC_LINK_HOST, EXPO_PUBLIC_SISTER_LINK_HOST, EXPO_PUBLIC_SHORT_LINK_HOST];

/** Links on the brands' hosts open the app, and maps get their key. */
module.exports = (config) => {
  const linked = {
    ...config,
    ios: { ...config.ios, associatedDomains: hosts.map((host) => `applinks:${host}`) },
    android: {
      ...config.android,
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: hosts.map((host) => ({ scheme: 'https', host })),
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
    },
  };
  return EXPO_PUBLIC_MAPS_KEY
    ? withMaps(linked, {
        androidGoogleMapsApiKey: EXPO_PUBLIC_MAPS_KEY,
        iosGoogleMapsApiKey: EXPO_PUBLIC_MAPS_KEY,
      })
    : linked;
};
