const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const adding = require('./adding.cjs');

const activity = [[/(getMainComponentName\(\): String = )"[^"]*"/, '"Domvela"']];

const delegate = [
  [
    /(\n {2}var reactNativeFactory: RCTReactNativeFactory\?)/,
    '\n  var reactNativeFactoryModuleName: String { "Domvela" }',
  ],
];

/** Both native shells start the component that App/index.ts registers under this name. */
module.exports = (config) =>
  withAppDelegate(withMainActivity(config, adding(activity)), adding(delegate));
