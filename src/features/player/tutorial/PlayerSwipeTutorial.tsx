import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Directions, Gesture, GestureDetector} from 'react-native-gesture-handler';

import {cancelDeepLinkTTFF, cancelSeriesTTFF} from '#/analytics/spans/marks';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectIsAgePending} from '#/features/playback/holds/ageHolds';
import {endSwipeLesson, wasSwipeLessonGiven} from '#/features/playback/presentation/swipeLesson';
import {useIsPlayerClearOfModals} from '#/features/playback/presentation/useIsPlayerClearOfModals';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {selectorIsCheckingFirstPlaybackTime, selectorSwipeUpShowed} from '#/state/playback/playerSelectors';
import {selectorIsLoadingAgeConfirmedSeriesIds} from '#/state/profile/userSelectors';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useHeldPlayer} from '../useHeldPlayer';
import {SwipeUpAnimation} from './SwipeUpAnimation';

/** Shows once an installation how to get to the next episode. The player rests meanwhile. */
export function PlayerSwipeTutorial({series}: {series: SeriesRecord}) {
  const isDue = useIsTutorialDue(series);
  return isDue && <Lesson />;
}

function useIsTutorialDue(series: SeriesRecord) {
  const isKnown = useAppSelector(selectorSwipeUpShowed);
  const isStarting = useAppSelector(selectorIsCheckingFirstPlaybackTime);
  const isAgeLoading = useAppSelector(selectorIsLoadingAgeConfirmedSeriesIds);
  const isAgePending = useAppSelector(state => selectIsAgePending(state, series));
  const isClear = useIsPlayerClearOfModals();
  useEffect(() => {
    if (isKnown) return;
    if (wasSwipeLessonGiven()) return endSwipeLesson();
    // The lesson would count as a slow start.
    cancelSeriesTTFF();
    cancelDeepLinkTTFF();
  }, [isKnown]);
  return !isKnown && !isStarting && isClear && !isAgeLoading && !isAgePending;
}

function Lesson() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const isFocused = useIsFocused();
  const {playerWidth} = useDimensions();
  const styles = useStyles(createStyles, playerWidth);

  useHeldPlayer();
  useHardwareBackHandler(endSwipeLesson);
  // Who does what the lesson shows has learned it, and gets what it promises.
  const swipeUp = Gesture.Fling()
    .direction(Directions.UP)
    .runOnJS(true)
    .onStart(() => {
      endSwipeLesson();
      deviceEvents.emit('qv:playerScrollEpisode', {direction: 'down'});
    });

  return (
    <GestureDetector gesture={swipeUp}>
      <View style={[styles.layer, {backgroundColor: theme.bgOverlayPrimary}]} testID="player_swipe_tutorial">
        <FocusBlockView blocked={isFocused} style={styles.block} />
        <SwipeUpAnimation size={0.7 * playerWidth} />
        <CustomText
          text={t('swipeUp')}
          type={EText.LargeTitle2Bold}
          color={theme.textPrimary}
          addStyles={styles.text}
        />
        <Button
          testID="player_swipe_tutorial_ok_btn"
          text={t('swipeOk')}
          type={EText.Title4Bold}
          textColor={theme.textOnColor}
          btnColor={theme.accent}
          sizes={{width: 225, height: 48}}
          addStyles={styles.button}
          onPress={endSwipeLesson}
        />
      </View>
    </GestureDetector>
  );
}

const createStyles = (playerWidth: number) =>
  StyleSheet.create({
    layer: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
    block: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    // Clear of the actions that stand at the side.
    text: {marginTop: -0.15 * playerWidth, marginHorizontal: horizontalScale(68), textAlign: 'center'},
    button: {marginTop: 0.15 * playerWidth},
  });
