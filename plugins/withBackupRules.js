const {mkdir, writeFile} = require('node:fs/promises');
const {join} = require('node:path');

const {withAndroidManifest, withDangerousMod} = require('expo/config-plugins');

const decideForApp = require('./decideForApp');

// The key-value store knows the viewer and the device, so it stays here. What `src/platform/blockStore`
// writes may leave, and only encrypted by the device itself.
const RESTORE_FOLDER = 'restore/';

const file = content => `<?xml version="1.0" encoding="utf-8"?>\n${content}\n`;

const files = {
  // Android 12 and later.
  'xml/data_extraction_rules.xml': file(`<data-extraction-rules>
  <cloud-backup disableIfNoEncryptionCapabilities="true">
    <include domain="file" path="${RESTORE_FOLDER}" />
  </cloud-backup>
  <device-transfer>
    <include domain="file" path="${RESTORE_FOLDER}" />
  </device-transfer>
</data-extraction-rules>`),
  'xml-v28/backup_rules.xml': file(`<full-backup-content>
  <include domain="file" path="${RESTORE_FOLDER}" requireFlags="clientSideEncryption" />
</full-backup-content>`),
  // Before Android 9 the device doesn't encrypt: nothing leaves it. Any rule to include leaves out all else.
  'xml/backup_rules.xml': file(`<full-backup-content>
  <include domain="file" path="nothing/" />
</full-backup-content>`),
};

/** Says what the system's backup takes along to a new installation or another phone. */
module.exports = config =>
  withDangerousMod(
    withAndroidManifest(config, modified => {
      decideForApp(modified.modResults, {
        'android:fullBackupContent': '@xml/backup_rules',
        'android:dataExtractionRules': '@xml/data_extraction_rules',
      });
      return modified;
    }),
    [
      'android',
      async modified => {
        const resources = join(modified.modRequest.platformProjectRoot, 'app/src/main/res');
        for (const [path, content] of Object.entries(files)) {
          await mkdir(join(resources, path, '..'), {recursive: true});
          await writeFile(join(resources, path), content);
        }
        return modified;
      },
    ],
  );
