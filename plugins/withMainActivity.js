const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withMainActivity,
} = require('expo/config-plugins');

const replaceOnce = require('./replaceOnce');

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

const DROP_OLD_LINK = `    // A window that the system restores still has the link of its first start.
    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      setIntent(Intent(Intent.ACTION_MAIN))
    }
`;

const KEEP_NEW_LINK = `  override fun onNewIntent(intent: Intent) {
    // It comes before React Native listens when the system ended the app in the background.
    if (reactHost?.lifecycleState == LifecycleState.BEFORE_CREATE) setIntent(intent)
    super.onNewIntent(intent)
  }

`;

/** Links open once, and also in an app that was ended in the background. */
const withLinks = config =>
  withMainActivity(config, modified => {
    let {contents} = modified.modResults;
    contents = replaceOnce(contents, /^import android\.os\.Build$/m, 'import android.content.Intent\n$&');
    contents = replaceOnce(
      contents,
      /^import com\.facebook\.react\.defaults\./m,
      'import com.facebook.react.common.LifecycleState\n$&',
    );
    contents = replaceOnce(contents, /^ *super\.onCreate\(null\)$/m, `${DROP_OLD_LINK}$&`);
    contents = replaceOnce(
      contents,
      /^ *\/\*\*\s+\* Returns the name of the main component/m,
      `${KEEP_NEW_LINK}$&`,
    );
    modified.modResults.contents = contents;
    return modified;
  });

/** Sets what the app's window needs and the app configuration has no words for. */
module.exports = config =>
  withAndroidStyles(
    withAndroidManifest(withLinks(config), modified => {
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
