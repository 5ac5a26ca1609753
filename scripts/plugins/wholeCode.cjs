const { withGradleProperties } = require('expo/config-plugins');

const key = 'android.enableMinifyInReleaseBuilds';

/**
 * Android would leave out of a release what seems unused, and rename the rest. Some code is found
 * by its name alone, and only a release on a real phone shows whether the libraries have listed all
 * of that.
 */
module.exports = (config) =>
  withGradleProperties(config, (shell) => {
    const others = shell.modResults.filter((line) => line.key !== key);
    shell.modResults = [...others, { type: 'property', key, value: 'false' }];
    return shell;
  });
