const { AndroidConfig, withAndroidManifest, withAndroidStyles } = require('expo/config-plugins');

const { Manifest, Styles } = AndroidConfig;

/**
 * Android would turn all rows around on a phone that is set to Arabic, though the app's language isn't,
 * and some makers darken each app that has no dark colours of its own.
 */
module.exports = (config) => {
  const withStyles = withAndroidStyles(config, (shell) => {
    shell.modResults = Styles.assignStylesValue(shell.modResults, {
      add: true,
      parent: Styles.getAppThemeGroup(),
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    });
    return shell;
  });
  return withAndroidManifest(withStyles, (shell) => {
    const { $: application } = Manifest.getMainApplicationOrThrow(shell.modResults);
    application['android:supportsRtl'] = 'false';
    return shell;
  });
};
