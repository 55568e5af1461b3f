const { mkdirSync, writeFileSync } = require('node:fs');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

const DOMAINS = ['root', 'file', 'database', 'sharedpref', 'external'];
const nothing = DOMAINS.map((domain) => `<exclude domain="${domain}"/>`).join('');
const RULES = `<data-extraction-rules>
  <cloud-backup>${nothing}</cloud-backup>
  <device-transfer>${nothing}</device-transfer>
</data-extraction-rules>
`;

/**
 * Keeps Android from copying the user's private photos and records to another phone, which it does since version 12
 * even where `allowBackup` is false. The app's own account is the backup.
 */
module.exports = (config) => withRulesNamed(withRulesFile(config));

const withRulesFile = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = `${mod.modRequest.platformProjectRoot}/app/src/main/res/xml`;
      mkdirSync(folder, { recursive: true });
      writeFileSync(`${folder}/no_backup.xml`, RULES);
      return mod;
    },
  ]);

const withRulesNamed = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    application.$['android:dataExtractionRules'] = '@xml/no_backup';
    return mod;
  });
