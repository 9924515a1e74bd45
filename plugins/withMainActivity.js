const {AndroidConfig, withAndroidManifest, withAndroidStyles} = require('expo/config-plugins');

/** What the app follows while it runs. Any other change of the device's settings starts it anew. */
const FOLLOWED_CHANGES = [
  'colorMode',
  'fontScale',
  'fontWeightAdjustment',
  'layoutDirection',
  'locale',
  'navigation',
  'touchscreen',
];

/** Sets what the app's window needs and the app configuration has no words for. */
module.exports = config =>
  withAndroidStyles(
    withAndroidManifest(config, modified => {
      const activity = AndroidConfig.Manifest.getMainActivityOrThrow(modified.modResults);
      const changes = new Set([...activity.$['android:configChanges'].split('|'), ...FOLLOWED_CHANGES]);
      activity.$['android:configChanges'] = [...changes].join('|');
      // Sliders and swipes know left and right only.
      AndroidConfig.Manifest.getMainApplicationOrThrow(modified.modResults).$['android:supportsRtl'] =
        'false';
      return modified;
    }),
    modified => {
      // Otherwise the system lays a light band under its three buttons.
      modified.modResults = AndroidConfig.Styles.assignStylesValue(modified.modResults, {
        add: true,
        parent: AndroidConfig.Styles.getAppThemeGroup(),
        name: 'android:enforceNavigationBarContrast',
        value: 'false',
        targetApi: '29',
      });
      return modified;
    },
  );
