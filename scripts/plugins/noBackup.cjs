const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const domains = ['root', 'file', 'database', 'sharedpref', 'external'];
const nothing = domains.map((domain) => `    <exclude domain="${domain}" path="."/>`).join('\n');
const rules = `<?xml version="1.0" encoding="utf-8"?>
<data-extraction-rules>
  <cloud-backup>
${nothing}
  </cloud-backup>
  <device-transfer>
${nothing}
  </device-transfer>
</data-extraction-rules>
`;

/**
 * The keystore never leaves a phone, so a restored app would know its customer but have no token.
 * Since Android 12, `allowBackup` (app.config.js) alone doesn't stop the transfer from an old phone
 * to a new one beside it.
 */
module.exports = (config) => {
  const withRules = withDangerousMod(config, [
    'android',
    (shell) => {
      const folder = join(shell.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, 'no_backup.xml'), rules);
      return shell;
    },
  ]);
  return withAndroidManifest(withRules, (shell) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(shell.modResults);
    application['android:dataExtractionRules'] = '@xml/no_backup';
    return shell;
  });
};
