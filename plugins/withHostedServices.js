const {withPlugins} = require('expo/config-plugins');

/** The native side of what the settings name. The built-in services need none of it. */
module.exports = config => {
  const {SHORT_LINK_HOSTS, FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN} = config.extra?.settings ?? {};
  if (SHORT_LINK_HOSTS) {
    const link = {
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: SHORT_LINK_HOSTS.split(',').map(host => ({scheme: 'https', host})),
    };
    config.android.intentFilters = [...(config.android.intentFilters ?? []), link];
  }
  if (!FACEBOOK_APP_ID) return config;
  const facebook = {
    appID: FACEBOOK_APP_ID,
    clientToken: FACEBOOK_CLIENT_TOKEN,
    displayName: config.name,
    scheme: `fb${FACEBOOK_APP_ID}`,
    isAutoInitEnabled: true,
  };
  return withPlugins(config, [['react-native-fbsdk-next', facebook]]);
};
