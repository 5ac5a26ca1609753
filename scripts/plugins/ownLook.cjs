const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withMainApplication,
} = require('expo/config-plugins');
const adding = require('./adding.cjs');

const { Manifest, Styles } = AndroidConfig;

const light = `
    AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)`;

const application = [
  [/(\nimport android\.app\.Application)/, '\nimport androidx.appcompat.app.AppCompatDelegate'],
  [/(\n {4}super\.onCreate\(\))/, light],
];

/**
 * On a phone set to Arabic, Android would mirror the layout, though the app is Indonesian. In dark
 * mode it would give the window dark colours, behind the first screen and below the system's
 * buttons, and phones of some makers darken every app that has no dark mode of its own.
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
  const withLight = withMainApplication(withStyles, adding(application));
  return withAndroidManifest(withLight, (shell) => {
    const { $: application } = Manifest.getMainApplicationOrThrow(shell.modResults);
    application['android:supportsRtl'] = 'false';
    return shell;
  });
};
