import {useState} from 'react';
import {useIsFocused} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeInUp, FadeOutUp, useAnimatedStyle} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type PostPlayCard} from '#/core/records/PostPlayCard';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useIsPlayerClearOfModals} from '#/features/playback/presentation/useIsPlayerClearOfModals';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {selectorIsDownloadOnboardingOverlayVisible} from '#/state/playback/playerSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {PosterImage} from '#/ui/media/PosterImage';
import {durations} from '#/ui/motion/motion';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useCountdown} from '../useCountdown';

const SHOWS_FOR_MS = 5_000;

/** A series that began by itself may not be the right one: the other cards are a tap away. */
export function PostPlayNextToast({route: {postPlayCard}}: {route: PlayerRouteParams}) {
  const [isOver, setIsOver] = useState(false);
  // The introduction to downloads would cover it while its time runs.
  const isWaiting = useAppSelector(selectorIsDownloadOnboardingOverlayVisible);
  return postPlayCard && !isOver && !isWaiting && <Toast card={postPlayCard} onEnd={() => setIsOver(true)} />;
}

function Toast({card, onEnd}: {card: PostPlayCard; onEnd: () => void}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, useSafeAreaInsets().top);
  const isClear = useIsPlayerClearOfModals();
  const isFocused = useIsFocused();
  const {progress} = useCountdown({durationMs: SHOWS_FOR_MS, isPaused: !isClear || !isFocused, onEnd});
  const running = useAnimatedStyle(() => ({transform: [{scaleX: 1 - progress.value}]}));
  function showCards() {
    const {finishedSeries: series, lastEpisodeId, place} = card;
    Navigation.replace({
      routeName: Series.POST_PLAY,
      params: {series, lastEpisodeId, place, postPlayCard: card},
    });
  }
  return (
    <View style={styles.place}>
      <Animated.View
        entering={FadeInUp.duration(durations.standard)}
        exiting={FadeOutUp.duration(durations.standard)}
        style={styles.toast}
        testID="post_play_next_toast"
      >
        <PosterImage uri={card.nextCoverUrl} style={styles.picture} />
        <View style={styles.texts}>
          <CustomText
            text={t('postPlayNotThisOne')}
            type={EText.Caption2Medium}
            color={theme.textWhite80}
            numberOfLines={1}
          />
          <CustomText
            text={card.recommendations[card.nextIndex]?.name}
            type={EText.SubHeadSemiBold}
            color={theme.textOnColor}
            numberOfLines={1}
          />
        </View>
        <PressableScale
          testID="post_play_next_toast_btn"
          accessibilityLabel={t('postPlayMorePicks')}
          focusRingRadius={100}
          style={styles.button}
          onPress={showCards}
        >
          <CustomText text={t('postPlayMorePicks')} type={EText.Caption2SemiBold} color={theme.textOnColor} />
        </PressableScale>
        <Animated.View style={[styles.time, running]} />
      </Animated.View>
    </View>
  );
}

const createStyles = (top: number) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      // Below the player's header.
      top: top + verticalScale(8 + 36 + 12),
      right: 0,
      left: 0,
      alignItems: 'center',
      paddingHorizontal: horizontalScale(16),
      pointerEvents: 'box-none',
    },
    toast: {
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      minHeight: verticalScale(60),
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(12),
      overflow: 'hidden',
      padding: horizontalScale(8),
      borderRadius: moderateScale(14),
      backgroundColor: theme.bgSecondary,
      boxShadow: '0 10px 30px rgba(0, 0, 0, 0.35)',
    },
    picture: {width: moderateScale(40), height: moderateScale(40), borderRadius: moderateScale(8)},
    texts: {flex: 1, gap: verticalScale(2)},
    button: {
      paddingVertical: verticalScale(6),
      paddingHorizontal: horizontalScale(12),
      borderRadius: 100,
      backgroundColor: theme.bgOverlayPrimaryWhite,
    },
    time: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      height: 2,
      backgroundColor: theme.bgAccent,
      transformOrigin: 'left',
    },
  });
