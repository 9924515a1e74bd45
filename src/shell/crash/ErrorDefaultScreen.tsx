/*
 * Draws the screen that stands in for a crashed app, logs that it was shown and offers restart and
 * support. A restart drops stored state, clears the boundary and asks `App` to rebuild. How much
 * is dropped depends on the time since the last restart: caches at first, nearly everything if the
 * crash comes back soon. The store and the safe area it reads must be provided above the boundary,
 * because whatever lies below has failed.
 */
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {AppConstants} from '#/core/constants/AppConstants';
import {EText} from '#/core/constants/enumerations/EText';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {refetchVisibleSeriesForLanguage} from '#/features/catalogue/series/refetchVisibleSeriesForLanguage';
import {Navigation} from '#/navigation/Navigation';
import {bootScreen} from '#/platform/bootScreen/bootScreen';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {links} from '#/platform/links/links';
import {selectorUser} from '#/state/profile/userSelectors';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {dropStored} from '../store/createAppStore';
import {type CrashScreenProps} from './ErrorBoundary';
import {GhostPicture} from './GhostPicture';

const BACKGROUND = ['#000000', '#110634', '#230867', '#2205B3'];
/**
 * One stop for each colour, in rising order from 0 to 1; the two lists must keep the same length.
 */
const BACKGROUND_STOPS = [0, 0.3317, 0.6833, 1];

/**
 * Kept outside the component, since a restart unmounts this screen and would lose a ref or state.
 * It is undefined until the first restart.
 */
let lastRestart: number | undefined;

/** In place of an app that can't be drawn: a way to start it again and one to support. */
export function ErrorDefaultScreen({error, resetErrorBoundary}: CrashScreenProps) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom);
  const userId = useAppSelector(selectorUser)?.userId ?? 'Unknown';
  // Anything thrown that isn't an `Error`, or an `Error` with an empty message, becomes `Unknown
  // error`.
  const message = (error instanceof Error && error.message) || 'Unknown error';
  const description = t('errorScreenDescription');

  const logShown = useEffectEvent(() =>
    AnalyticsModule.getInstance().logEvent('message_shown', {
      place: Navigation.getLastKnownRouteName() ?? 'Unknown',
      id: 'CustomErrorScreen',
      text: description,
      error: message,
      user_id: userId,
    }),
  );
  // Logged again only if another message arrives. The effect event reads the current user and text
  // without making them triggers.
  useEffect(() => logShown(), [message]);
  // The app may have failed before its own splash could take over.
  useEffect(() => bootScreen.hide(), []);

  function restart() {
    // A monotonic clock, so that a change of the device's time can't stretch or shorten the
    // interval.
    const now = clock.monotonicNow();
    // A restart at 5,000 ms finds no earlier one and drops caches. The next at 20,000 comes 15,000
    // later, so the first hasn't helped and `allButViewers` follows. A third at 70,000 is measured
    // from the second, 50,000 before, and also drops that much. Exactly one minute still counts as
    // too soon.
    const hasHelped = lastRestart === undefined || now - lastRestart > ONE_MINUTE_IN_MS;
    lastRestart = now;
    // State goes before the boundary is reset; otherwise the children would be drawn from the same
    // state that broke them.
    dispatch(dropStored(hasHelped ? 'caches' : 'allButViewers'));
    void dispatch(refetchVisibleSeriesForLanguage());
    // This alone brings the children back where nothing listens for the event below, as in a test
    // that mounts just the boundary.
    resetErrorBoundary();
    deviceEvents.emit('rerenderApp');
  }
  return (
    <GradientView colors={BACKGROUND} locations={BACKGROUND_STOPS} style={styles.screen}>
      <View style={styles.message}>
        <GhostPicture size={horizontalScale(120)} />
        <CustomText
          text={t('errorScreenTitle')}
          type={EText.Title1Bold}
          color={theme.textOnColor}
          addStyles={styles.title}
        />
        <CustomText
          text={description}
          type={EText.SubHeadRegular}
          color={theme.textGray80}
          addStyles={styles.description}
        />
      </View>
      <Button
        text={t('errorScreenRestartApp')}
        type={EText.Title4BoldSecondary}
        sizes={{width: 327, height: 52}}
        testID="error_screen_restart_btn"
        onPress={restart}
      />
      <PressableScale
        style={styles.support}
        accessibilityLabel={t('errorScreenContactSupport')}
        testID="error_screen_support_btn"
        onPress={() => void writeToSupport(userId, message)}
      >
        <CustomText
          text={t('errorScreenContactSupport')}
          type={EText.Title4BoldSecondary}
          color={theme.textOnColor}
        />
      </PressableScale>
    </GradientView>
  );
}

/**
 * The caller doesn't wait for the result, so a failure to open the link is caught and recorded
 * here.
 */
async function writeToSupport(userId: string, message: string) {
  const subject = encodeURIComponent('App Error Report');
  // Encoding keeps the message inside the body: a line break becomes `%0A`, and an `&` becomes
  // `%26` instead of starting another mail field.
  const body = encodeURIComponent(`User ID: ${userId}\nError: ${message}`);
  try {
    await links.open(`mailto:${AppConstants.SUPPORT_EMAIL}?subject=${subject}&body=${body}`);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.errorDefaultScreenContactSupportFailed);
  }
}

/**
 * The safe area is added to the bottom padding, which keeps the support button above the system's
 * bar.
 */
const createStyles = (safeBottom: number) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      paddingHorizontal: horizontalScale(24),
      paddingBottom: safeBottom + verticalScale(40),
    },
    message: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(8),
    },
    title: {marginTop: verticalScale(20), marginBottom: verticalScale(12), textAlign: 'center'},
    description: {paddingHorizontal: horizontalScale(8), textAlign: 'center'},
    support: {marginTop: verticalScale(16), paddingVertical: verticalScale(12)},
  });
