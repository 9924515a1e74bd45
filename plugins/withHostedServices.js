const {existsSync} = require('node:fs');
const {join} = require('node:path');

const {withPlugins, withSettingsGradle} = require('expo/config-plugins');

const replaceOnce = require('./replaceOnce');

/** The native side of what the settings name. The built-in services need none of it. */
module.exports = config => {
  const settings = config.extra?.settings ?? {};
  const isHosted = settings.EXPO_PUBLIC_SERVICES === 'hosted';
  return withPlugins(config, [
    ...(settings.SHORT_LINK_HOSTS ? [[withShortLinks, settings]] : []),
    ...(settings.FACEBOOK_APP_ID ? [[withFacebook, settings]] : []),
    isHosted ? withFirebase : withoutSentry,
  ]);
};

function withShortLinks(config, {SHORT_LINK_HOSTS}) {
  const link = {
    action: 'VIEW',
    autoVerify: true,
    category: ['BROWSABLE', 'DEFAULT'],
    data: SHORT_LINK_HOSTS.split(',').map(host => ({scheme: 'https', host})),
  };
  config.android.intentFilters = [...(config.android.intentFilters ?? []), link];
  return config;
}

function withFacebook(config, {FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN}) {
  const facebook = {
    appID: FACEBOOK_APP_ID,
    clientToken: FACEBOOK_CLIENT_TOKEN,
    displayName: config.name,
    scheme: `fb${FACEBOOK_APP_ID}`,
    isAutoInitEnabled: true,
  };
  return withPlugins(config, [['react-native-fbsdk-next', facebook]]);
}

function withFirebase(config) {
  // A build for the browser does without.
  if (existsSync(join(__dirname, '../google-services.json')))
    config.android.googleServicesFile = './google-services.json';
  return withPlugins(config, ['@react-native-firebase/app', '@react-native-firebase/crashlytics']);
}

/** It is linked as a module of Expo's as well, which react-native.config.js has no say in. */
const withoutSentry = config =>
  withSettingsGradle(config, modified => {
    const {modResults} = modified;
    modResults.contents = replaceOnce(
      modResults.contents,
      /expoAutolinking\.useExpoModules\(\)/,
      "expoAutolinking.exclude = ['@sentry/react-native']\n$&",
    );
    return modified;
  });
