const { withAppDelegate, withMainActivity } = require('expo/config-plugins');

const NAME = 'Domvela';

/** Both native shells start the component that App/index.ts registers under this name. */
function rename(source, pattern, shell) {
  if (!pattern.test(source)) throw new Error(`${shell} starts no component that could be renamed`);
  return source.replace(pattern, `$1"${NAME}"`);
}

module.exports = (config) => {
  const withAndroid = withMainActivity(config, (shell) => {
    shell.modResults.contents = rename(
      shell.modResults.contents,
      /(getMainComponentName\(\): String = )"[^"]*"/,
      'MainActivity',
    );
    return shell;
  });
  return withAppDelegate(withAndroid, (shell) => {
    shell.modResults.contents = rename(
      shell.modResults.contents,
      /(withModuleName: )"[^"]*"/,
      'AppDelegate',
    );
    return shell;
  });
};
