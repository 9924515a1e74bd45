const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');

const decideForApp = require('./decideForApp');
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

const HEAR_NOISE =
  '    registerReceiver(noiseReceiver, IntentFilter(AudioManager.ACTION_AUDIO_BECOMING_NOISY))';

const TELL_OF_NOISE = `  /** Headphones went away, by cable or not. */
  private val noiseReceiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      reactHost?.currentReactContext?.emitDeviceEvent("soundBecomesNoisy")
    }
  }

  override fun onDestroy() {
    unregisterReceiver(noiseReceiver)
    super.onDestroy()
  }

`;

const ACTIVITY_IMPORTS = `import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.media.AudioManager
`;

const changeCode = changes => modified => {
  const {modResults} = modified;
  for (const change of changes) modResults.contents = replaceOnce(modResults.contents, ...change);
  return modified;
};

/** Links open once, and also in an app that was ended in the background; a film rests without its headphones. */
const withActivityCode = config =>
  withMainActivity(
    config,
    changeCode([
      [/^import android\.os\.Build$/m, `${ACTIVITY_IMPORTS}$&`],
      [/^import com\.facebook\.react\.defaults\./m, 'import com.facebook.react.common.LifecycleState\n$&'],
      [/^ *super\.onCreate\(null\)$/m, `${DROP_OLD_LINK}$&\n${HEAR_NOISE}`],
      [/^ *\/\*\*\s+\* Returns the name of the main component/m, `${KEEP_NEW_LINK}${TELL_OF_NOISE}$&`],
    ]),
  );

/** Before Android 10 the bar of the system's buttons gets its colour as a window opens, and keeps it. */
const withDarkBars = config =>
  withMainApplication(
    config,
    changeCode([
      [/^import com\.facebook\.react\.PackageList$/m, 'import androidx.appcompat.app.AppCompatDelegate\n$&'],
      [
        /^ *super\.onCreate\(\)$/m,
        '$&\n    AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_YES)',
      ],
    ]),
  );

/** Sets what the app's window needs and the app configuration has no words for. */
module.exports = config =>
  withAndroidStyles(
    withAndroidManifest(withDarkBars(withActivityCode(config)), modified => {
      const activity = AndroidConfig.Manifest.getMainActivityOrThrow(modified.modResults);
      const changes = new Set([...activity.$['android:configChanges'].split('|'), ...FOLLOWED_CHANGES]);
      activity.$['android:configChanges'] = [...changes].join('|');
      // Sliders and swipes know left and right only.
      decideForApp(modified.modResults, {'android:supportsRtl': 'false'});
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
