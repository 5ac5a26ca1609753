const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const adding = require('./adding.cjs');

const application = [
  [
    /(\nimport android\.app\.Application)/,
    '\nimport com.facebook.react.modules.network.OkHttpClientProvider',
  ],
  [
    /(\n {4}super\.onCreate\(\))/,
    `
    OkHttpClientProvider.setOkHttpClientFactory { OkHttpClientProvider.createClientBuilder().build() }`,
  ],
];

const delegate = [
  [
    /(didFinishLaunchingWithOptions launchOptions: [^{]*\{)/,
    `
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      URLSessionConfiguration.ephemeral
    }`,
  ],
];

/** Left to themselves, phones write what the back end says of a customer to their disk. */
module.exports = (config) =>
  withAppDelegate(withMainApplication(config, adding(application)), adding(delegate));
