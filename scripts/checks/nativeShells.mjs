import {
  cpSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { must, nodePath, program } from '../lib/run.mjs';

const hasValue = (key, value) => new RegExp(`<key>${key}</key>\\s*<(string|integer)>${value}</`);
const explainsUseOf = (name) => hasValue(`NS${name}UsageDescription`, 'Domvela [^<]{20,}');

/**
 * What the files of the native projects must contain for the app to work, and for the app stores to
 * accept it. The names complete the sentence "… doesn't make sure that the app …".
 */
const requirements = {
  'MainActivity.kt': {
    starts: /getMainComponentName\(\): String = "Domvela"/,
    'follows no link twice':
      /savedInstanceState != null[^\n]*setIntent\(Intent\(Intent\.ACTION_MAIN\)\)[\s\S]*super\.onCreate/,
    'gets a photo that was taken after Android had ended it':
      /onActivityResult[\s\S]*requestCode >= 0x10000 && requestCode !in asked[\s\S]*onNewIntent\(Intent\(Intent\.ACTION_VIEW, photo\)\)/,
  },
  'MainApplication.kt': {
    'has its own HTTP client': /useOwnHttpClient\(this\)[\s\S]*loadReactNative/,
    'starts in light colours on a phone in dark mode': /super\.onCreate\(\)[\s\S]*MODE_NIGHT_NO/,
  },
  'HttpClient.kt': {
    'keeps no answers on the disk': /createClientBuilder\(\)/,
    'tries each address of a host': /\.connectTimeout\(\d+, TimeUnit\.SECONDS\)/,
    'gives up a dead connection': /\.withReadTimeout\(/,
    'opens new connections after the shopper comes back':
      /registerComponentCallbacks\([\s\S]*\.connectionPool\(/,
    'sends no change twice': /isOneShot\(\) = true/,
  },
  'AppDelegate.swift': {
    starts:
      /ExpoReactNativeFactoryProvider \{[\s\S]*reactNativeFactoryModuleName: String \{ "Domvela" \}/,
    'opens maps with their key': /GMSServices\.provideAPIKey\("checked"\)/,
    'keeps no answers on the disk':
      /didFinishLaunching[^{]*\{\s*ExpoFetchCustomExtension[^{]*\{[^}]*URLSessionConfiguration\.ephemeral/,
    'keeps no answers in memory': /ExpoFetchCustomExtension[^}]*\.urlCache = nil/,
    'waits for photos that are sent slowly':
      /ExpoFetchCustomExtension[^}]*\.timeoutIntervalForRequest = 300/,
  },
  'SceneDelegate.swift': {
    'opens its window, and links while it runs': /class SceneDelegate: ExpoAppSceneDelegate \{/,
  },
  'app/build.gradle': {
    'has the number of its build': /versionCode 417\n/,
    'is signed with the release key': /release \{[^}]*signingConfig = System\.getenv/,
  },
  'android/gradle.properties': {
    'is released with all of its code': /^android\.enableMinifyInReleaseBuilds=false$/m,
    'draws behind the bars of the system': /^edgeToEdgeEnabled=true$/m,
  },
  'main/AndroidManifest.xml': {
    'leaves no data to a backup': /allowBackup="false"[^>]*dataExtractionRules="@xml\/no_backup"/,
    'is laid out from left to right on any phone': /supportsRtl="false"/,
    'draws over no other app': /SYSTEM_ALERT_WINDOW" tools:node="remove"/,
    'records no sound': /RECORD_AUDIO" tools:node="remove"/,
    'opens links of the configured host, and none of the sample hosts':
      /^(?![\s\S]*\.example)[\s\S]*autoVerify="true"[\s\S]*host="link\.checked\.test"/,
    'has the key for maps, which crash the app without it':
      /com\.google\.android\.geo\.API_KEY" android:value="checked"/,
    'shows notifications in its own channel':
      /default_notification_channel_id" android:value="checked"/,
  },
  'values/styles.xml': {
    'keeps its colours on a phone in dark mode': /AppTheme"[\s\S]*forceDarkAllowed"[^>]*>false</,
  },
  'values/strings.xml': {
    'names the role of a control for screen readers': /name="link_description">tautan</,
  },
  'app/google-services.json': { 'receives notifications': /project_info/ },
  'Domvela/Domvela.entitlements': {
    'opens links of the configured host, and none of the sample hosts':
      /<array>\s*<string>applinks:link\.checked\.test<\/string>\s*<\/array>/,
  },
  'Domvela/Info.plist': {
    'starts on iOS 27, which asks for scenes':
      /UISceneDelegateClassName<\/key>\s*<string>[^<]*SceneDelegate</,
    'colours the status bar on iOS 27':
      /UIViewControllerBasedStatusBarAppearance<\/key>\s*<true\/>/,
    'is started in the background by notifications':
      /UIBackgroundModes<[\s\S]*<string>remote-notification</,
    'stays light on a phone in dark mode': /UIUserInterfaceStyle<\/key>\s*<string>Light</,
    'has the number of its build': hasValue('CFBundleVersion', '417'),
    'has menus of the system in Indonesian': hasValue('CFBundleDevelopmentRegion', 'id'),
    'says why it uses the camera': explainsUseOf('Camera'),
    'says why it uses the microphone': explainsUseOf('Microphone'),
    'says why it uses photos': explainsUseOf('PhotoLibrary'),
    'says why it saves pictures': explainsUseOf('PhotoLibraryAdd'),
    'says why it uses the location': explainsUseOf('LocationWhenInUse'),
    'says why a library could use motion data': explainsUseOf('Motion'),
    'says that its encryption is exempt': /ITSAppUsesNonExemptEncryption<\/key>\s*<false\/>/,
  },
  'Domvela/PrivacyInfo.xcprivacy': {
    'says which data it collects': /NSPrivacyCollectedDataTypeEmailAddress</,
    'says that it recommends products by what shoppers do':
      /TypeProductInteraction<[\s\S]*?PurposeProductPersonalization</,
  },
};

const folder = mkdtempSync(join(tmpdir(), 'domvela-shells-'));
try {
  const parts = ['App/assets', 'App/config', 'app.config.js', 'package.json', 'scripts/plugins'];
  for (const part of parts) cpSync(part, join(folder, part), { recursive: true });
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  writeFileSync(join(folder, 'messages.json'), '{ "project_info": {} }');
  const prebuild = [resolve(...program.expo), 'prebuild', '--no-install', '--platform', 'all'];
  const settings = {
    BUILD_NUMBER: '417',
    GOOGLE_SERVICES_FILE: 'messages.json',
    EXPO_PUBLIC_LINK_HOST: 'link.checked.test',
    EXPO_PUBLIC_MAPS_KEY: 'checked',
    EXPO_PUBLIC_NOTIFICATION_CHANNEL: 'checked',
  };
  await must(nodePath, prebuild, { cwd: folder, env: { CI: '1', EXPO_OFFLINE: '1', ...settings } });

  const files = ['android', 'ios'].flatMap((shell) =>
    readdirSync(join(folder, shell), { recursive: true }).map((name) => join(folder, shell, name)),
  );
  const faults = Object.entries(requirements).flatMap(([name, patterns]) => {
    const file = files.find((each) => each.endsWith(join('/', name)));
    const text = file ? readFileSync(file, 'utf8') : '';
    const missing = Object.entries(patterns).filter(([, pattern]) => !pattern.test(text));
    return missing.map(([requirement]) => `${name} doesn't make sure that the app ${requirement}`);
  });
  if (faults.length) throw new Error(faults.join('\n'));
} catch (error) {
  console.error(error.message);
  process.exitCode = 1;
} finally {
  rmSync(folder, { recursive: true, force: true });
}
