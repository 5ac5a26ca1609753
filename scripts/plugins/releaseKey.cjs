const { withAppBuildGradle } = require('expo/config-plugins');
const adding = require('./adding.cjs');

/** Environment variables name the key. Neither its file nor its password is in the project. */
const key = `
        release {
            def keystore = System.getenv('ANDROID_KEYSTORE')
            if (keystore) {
                storeFile rootProject.projectDir.parentFile.toPath().resolve(keystore).toFile()
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD') ?: System.getenv('ANDROID_KEYSTORE_PASSWORD')
            }
        }`;
const choice = "signingConfig = System.getenv('ANDROID_KEYSTORE') ? signingConfigs.release : null";

const changes = [
  [/(\n {4}signingConfigs \{)/, key],
  [
    /(\n {4}buildTypes \{[\s\S]*?\n {8}release \{[\s\S]*?)signingConfig signingConfigs\.debug/,
    choice,
  ],
];

/**
 * Signs an Android release with the key that the app store knows, or not at all without that key.
 */
module.exports = (config) => withAppBuildGradle(config, adding(changes));
