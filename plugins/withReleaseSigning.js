const {withAppBuildGradle} = require('expo/config-plugins');

const replaceOnce = require('./replaceOnce');

const PROPERTIES = {
  storeFile: 'file(releaseKey("StoreFile"))',
  storePassword: 'releaseKey("StorePassword")',
  keyAlias: 'releaseKey("KeyAlias")',
  keyPassword: 'releaseKey("KeyPassword")',
};

const SIGNING = `signingConfigs {
        if (releaseKey("StoreFile")) release {
${Object.entries(PROPERTIES)
  .map(([name, value]) => `            ${name} ${value}`)
  .join('\n')}
        }`;

/**
 * Signs a release with the key that its build is given, as in
 * `./gradlew bundleRelease -PreleaseStoreFile=… -PreleaseStorePassword=… -PreleaseKeyAlias=… -PreleaseKeyPassword=…`.
 * Without one it can be tried out, but no store takes it.
 */
module.exports = config =>
  withAppBuildGradle(config, modified => {
    let {contents} = modified.modResults;
    contents = replaceOnce(contents, /^android \{/m, 'def releaseKey = { findProperty("release$it") }\n\n$&');
    contents = replaceOnce(contents, /signingConfigs \{/, () => SIGNING);
    contents = replaceOnce(
      contents,
      /(release \{\s*(?:\/\/.*\s*)*signingConfig )signingConfigs\.debug/,
      '$1releaseKey("StoreFile") ? signingConfigs.release : signingConfigs.debug',
    );
    modified.modResults.contents = contents;
    return modified;
  });
