const { withInfoPlist } = require('expo/config-plugins');

/** A library declares that an iPhone may wake the app to load news. Only messages wake it. */
module.exports = (config) =>
  withInfoPlist(config, (shell) => {
    const { UIBackgroundModes = [] } = shell.modResults;
    shell.modResults.UIBackgroundModes = UIBackgroundModes.filter((mode) => mode !== 'fetch');
    return shell;
  });
