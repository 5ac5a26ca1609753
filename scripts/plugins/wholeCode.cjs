const { withGradleProperties } = require('expo/config-plugins');

const key = 'android.enableMinifyInReleaseBuilds';

/**
 * Android's build would remove from a release the code that seems unused, and rename the rest. Some
 * code is found only by its name. Libraries should list such code, but only a release on a real
 * phone shows whether they list all of it.
 */
module.exports = (config) =>
  withGradleProperties(config, (shell) => {
    const others = shell.modResults.filter((line) => line.key !== key);
    shell.modResults = [...others, { type: 'property', key, value: 'false' }];
    return shell;
  });
