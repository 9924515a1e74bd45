const {expo} = require('./app.json');

const isFacebookUsed = Boolean(expo.extra?.settings?.FACEBOOK_APP_ID);

/** Its native code starts by itself and stops an app that has no account there. */
module.exports = {
  dependencies: isFacebookUsed ? {} : {'react-native-fbsdk-next': {platforms: {android: null}}},
};
