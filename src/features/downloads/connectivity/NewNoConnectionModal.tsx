/*
 * Shows a notice when the network is gone and logs each later change of the connection. The stage
 * in the store leads the way: 'unseen' becomes 'shown' after a short delay, 'closed' when the
 * viewer puts the notice away, and 'unseen' again once the network is back. Route, splash screen
 * and stage together decide whether the delay starts. The notice itself only calls back, or asks
 * the network to check again.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {WifiOffIcon} from '#/assets/icons/WifiOffIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {PromptModal} from '#/features/engagement/frame/PromptModal';
import {Navigation} from '#/navigation/Navigation';
import {Modal, Series, Tabs} from '#/navigation/Navigators';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {network} from '#/platform/network/network';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';
import {setOfflineNotice} from '#/state/app/appSlice';
import {setAsideForLink} from '#/state/app/layers';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {NoInternetDownloadPromo} from './NoInternetDownloadPromo';
import {useCurrentRouteName} from './useCurrentRouteName';
import {useOfflineMode} from './useOfflineMode';

/** A network that is back sooner was never missed. */
const SHOWS_AFTER_MS = 500;
/** In a lower window the buttons need its place. */
const LEAST_HEIGHT_WITH_PICTURE = 480;
/** Downloads need no network, and what plays goes on with what it has. */
const UNDISTURBED: readonly (string | undefined)[] = [
  Modal.DOWNLOAD_LIBRARY,
  Modal.DOWNLOAD_SERIES_DETAIL,
  Series.OFFLINE_PLAYER,
  Series.PLAYER,
  Series.HORIZONTAL_PLAYER,
  Series.POST_PLAY,
  Tabs.EXPLORE,
];

/** Tells once that the network is gone, and leaves by itself when it returns. */
export function NewNoConnectionModal() {
  const {isOffline, hasCompletedDownloads} = useOfflineMode();
  const isStarted = useAppSelector(selectorIsSplashScreenHidden);
  // A route name that isn't known yet is not in the list and so counts as disturbing.
  const isDisturbing = !UNDISTURBED.includes(useCurrentRouteName());
  const dispatch = useAppDispatch();
  const stage = useAppSelector(state => state.App.offlineNotice);
  // All four must hold for the whole delay. A notice that was closed is not due again on the next
  // screen, since its stage is no longer 'unseen'.
  const isDue = isOffline && isStarted && isDisturbing && stage === 'unseen';
  // A link may lead past it.
  const isOver = stage !== 'unseen' && (!isOffline || (stage === 'shown' && !isDisturbing));
  // A notice that is 'shown' when an undisturbed screen opens goes back to 'unseen', and so comes
  // again on the next ordinary screen if the network is still away. One that is 'closed' waits for
  // the network to return.
  useEffect(() => {
    if (isOver) dispatch(setOfflineNotice('unseen'));
    // The cleanup stops the delay as soon as the notice is no longer due. A network that is back
    // after 300 ms shows nothing, and the next loss counts its 500 ms from the start.
    return isDue ? clock.after(SHOWS_AFTER_MS, () => dispatch(setOfflineNotice('shown'))) : undefined;
  }, [dispatch, isDue, isOver]);
  // Stands before the early return because hooks must run in each render, and so it logs even
  // where no notice is shown.
  useConnectionEvents(isOffline, hasCompletedDownloads);
  if (stage !== 'shown') return null;

  const close = () => void dispatch(setOfflineNotice('closed'));
  // Closing comes first. The download library is an undisturbed screen, so a notice still 'shown'
  // on arrival would turn 'unseen' and come back when the viewer leaves it.
  function openDownloads() {
    close();
    dispatch(setAsideForLink());
    Navigation.navigate({routeName: Modal.DOWNLOAD_LIBRARY, params: {place: 'No Connection'}});
  }
  return <Notice hasDownloads={hasCompletedDownloads} onClose={close} onPressDownloads={openDownloads} />;
}

/** Of changes: how the app starts is no news. */
function useConnectionEvents(isOffline: boolean, hasDownloads: boolean) {
  // Starts with the state at the first render, which therefore is no change.
  const [known, setKnown] = useState(isOffline);
  // Reads the newest values when called, so a download that completes later doesn't log by itself.
  const log = useEffectEvent(() => {
    const state = isOffline ? 'internet_not_connected' : 'internet_connected';
    const text = isOffline ? 'Internet Not Connected' : 'Internet Connected';
    // Going offline is logged as a question and coming back as its answer. Offline with completed
    // downloads gives the id 'internet_not_connected_download'.
    AnalyticsModule.getInstance().logEvent(isOffline ? 'question_shown' : 'question_answered', {
      place: Navigation.getCurrentRouteName(),
      id: hasDownloads ? `${state}_download` : state,
      text: hasDownloads ? 'Watch without Wi-Fi' : text,
    });
  });
  // A counter and not a flag: each change gives the effect a new number to run for, and 0 keeps it
  // quiet after mounting.
  const [changes, setChanges] = useState(0);
  if (known !== isOffline) {
    setKnown(isOffline);
    setChanges(changes + 1);
  }
  useEffect(() => {
    if (changes > 0) log();
  }, [changes]);
}

type NoticeProps = {hasDownloads: boolean; onClose: () => void; onPressDownloads: () => void};

function Notice({hasDownloads, onClose, onPressDownloads}: NoticeProps) {
  const {t} = useTranslation();
  // At a height of 479 the picture is gone and the buttons stand side by side; at 480 both are as
  // usual.
  const isLow = useDimensions().height < LEAST_HEIGHT_WITH_PICTURE;
  const styles = useStyles(createStyles, isLow);
  // A press doesn't close the notice. It leaves when the network flag in the store turns, so a
  // check that fails is recorded and the notice stays.
  const refresh = () =>
    network.refresh().catch(error => crashReporter.recordError(error, ErrorIds.noConnectionModalRefresh));
  return (
    <PromptModal
      title={t('noInternetTitle')}
      isOpen
      testID="no_connection_modal"
      backgroundColor={theme.bgPrimary}
      onBack={onClose}
      cover={<GradientView colors={GROUND} style={styles.ground} />}
    >
      <View style={styles.column}>
        {!isLow && <WifiOffIcon width={styles.picture.width} color={theme.textAccentLightBluePurple} />}
        <CustomText
          text={t('noInternetTitle')}
          type={EText.LargeTitle2Bold}
          color={theme.textPrimary}
          addStyles={styles.text}
        />
        <CustomText
          text={t('noInternetMessage')}
          type={EText.TextRegular}
          color={theme.textSecondary}
          addStyles={styles.text}
        />
        {hasDownloads && <NoInternetDownloadPromo onPressDownloads={onPressDownloads} />}
        <View style={styles.buttons}>
          <View style={styles.button}>
            <Button text={t('tryAgain')} testID="no_connection_retry_btn" onPress={() => void refresh()} />
          </View>
          <View style={styles.button}>
            <Button
              text={t('stayOffline')}
              btnColor="transparent"
              testID="no_connection_close_btn"
              onPress={onClose}
            />
          </View>
        </View>
      </View>
    </PromptModal>
  );
}

/**
 * Fades to nothing, so the modal's own background shows through at the end.
 */
const GROUND = ['rgba(69, 0, 255, 0.28)', 'rgba(4, 4, 5, 0)'];

/**
 * Side by side, the buttons share the width equally through `flex`. In a column they keep their
 * own height, and the wider margin sets them off from the text.
 */
const createStyles = (isLow: boolean) =>
  StyleSheet.create({
    ground: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    column: {
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      alignItems: 'center',
      gap: verticalScale(16),
      paddingHorizontal: horizontalScale(24),
    },
    picture: {width: horizontalScale(96)},
    text: {textAlign: 'center'},
    buttons: {
      flexDirection: isLow ? 'row' : 'column',
      width: '100%',
      gap: verticalScale(8),
      marginTop: verticalScale(isLow ? 0 : 16),
    },
    button: isLow ? {flex: 1} : {},
  });
