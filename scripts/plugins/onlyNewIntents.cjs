const { withMainActivity } = require('expo/config-plugins');
const adding = require('./adding.cjs');

const reset = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))`;

const changes = [
  [/(\nimport android\.os\.Bundle)/, '\nimport android.content.Intent'],
  [/(\n {2}override fun onCreate\(savedInstanceState: Bundle\?\) \{)/, reset],
];

/**
 * After Android has ended the app in the background, or when the shopper opens it from the list of
 * recent apps, Android passes on the link or notification that once started it. Only a new one may
 * open a page.
 */
module.exports = (config) => withMainActivity(config, adding(changes));
