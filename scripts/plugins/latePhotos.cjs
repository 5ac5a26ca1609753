const { withMainActivity } = require('expo/config-plugins');
const adding = require('./adding.cjs');

const imports = `
import android.net.Uri
import expo.modules.linking.LinkingReactActivityLifecycleListener
import java.io.File`;

const handingOver = `
  /** All that this screen has asked of other apps. Anything else was asked by one that Android has ended. */
  private val asked = mutableSetOf<Int>()

  override fun startActivityForResult(intent: Intent, requestCode: Int, options: Bundle?) {
    asked.add(requestCode)
    super.startActivityForResult(intent, requestCode, options)
  }

  override fun onActivityResult(requestCode: Int, resultCode: Int, data: Intent?) {
    super.onActivityResult(requestCode, resultCode, data)
    // Below that lie what a web page has asked for, and the dialog that turns the location on.
    val isOfPhoto = requestCode >= 0x10000 && requestCode !in asked
    if (resultCode != RESULT_OK || !isOfPhoto) return
    // The gallery names its photo; the camera fills the file that expo-image-picker has made for it.
    val taken = File(cacheDir, "ImagePicker").listFiles()?.maxByOrNull { it.lastModified() }
    val photo = data?.data ?: data?.clipData?.getItemAt(0)?.uri ?: taken?.let { Uri.fromFile(it) }
    LinkingReactActivityLifecycleListener().onNewIntent(Intent(Intent.ACTION_VIEW, photo))
  }
`;

const changes = [
  [/(\nimport android\.os\.Bundle)/, imports],
  [/(\nclass MainActivity : ReactActivity\(\) \{)/, handingOver],
];

/**
 * When memory is short, Android kills the app while the phone's camera is open. The restarted app
 * doesn't know that it has asked for a photo, so the photo is passed to it like a link. The plugin
 * `onlyNewIntents` adds the import of `Intent`.
 */
module.exports = (config) => withMainActivity(config, adding(changes));
