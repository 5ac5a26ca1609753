const { withMainActivity } = require('expo/config-plugins');
const adding = require('./adding.cjs');

const imports = `
import android.content.Intent
import expo.modules.linking.LinkingReactActivityLifecycleListener
import expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener`;

const reset = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))`;

const taking = `
  override fun onNewIntent(intent: Intent) {
    // An app that is still starting tells nobody of it.
    if (!reactActivityDelegate.onNewIntent(intent)) {
      LinkingReactActivityLifecycleListener().onNewIntent(intent)
      ExpoNotificationLifecycleListener().onNewIntent(intent)
    }
  }
`;

const changes = [
  [/(\nimport android\.os\.Bundle)/, imports],
  [/(\nclass MainActivity : ReactActivity\(\) \{)/, taking],
  [/(\n {2}override fun onCreate\(savedInstanceState: Bundle\?\) \{)/, reset],
];

/**
 * When Android has ended the app in the background, or the shopper opens it from the list of recent
 * apps, it hands over the link or the message that once started it. Only a new one may open a page.
 */
module.exports = (config) => withMainActivity(config, adding(changes));
