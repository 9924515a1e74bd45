import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {EPostPlayReaction, POST_PLAY_NO_ANSWER} from '#/core/records/PostPlayAnswers';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectorTagsByIds} from '#/features/catalogue/tags/visibleTags';
import {clock} from '#/platform/clock/clock';
import {setPostPlayToastReaction} from '#/state/catalogue/seriesSlice';
import {selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {getRoomBesidePicture} from '#/ui/dimensions/DimensionsInfo';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {GLASS} from '../colors';
import {logRatingAnswered, logRatingShown} from '../flow/postPlayEvents';
import {prefetchPostPlayRecommendations} from '../rules/prefetchedRecommendations';
import {reactions} from '../steps/reactions';
import {useCountdown} from '../useCountdown';
import {pendingReaction} from './pendingReaction';
import {PlayerToast} from './PlayerToast';
import {ToastReactionButton} from './ToastReactionButton';

const ANSWER_WITHIN_MS = 7_000;
/** The viewer may change the answer for so long. */
const ANSWER_SHOWS_MS = 1_200;

type Props = {series: SeriesRecord; episodeId: string; isPaused: boolean; onSettled: () => void};

export function ReactionToast({series, episodeId, isPaused, onSettled}: Props) {
  const {t} = useTranslation();
  const {videoId} = series;
  const styles = useStyles(createStyles, getRoomBesidePicture(useDimensions()) > 0);
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [picked, setPicked] = useState<EPostPlayReaction>();
  const shownAt = useRef(0);

  const enter = useEffectEvent(() => {
    shownAt.current = clock.monotonicNow();
    pendingReaction.open(videoId);
    const slugs = selectorTagsByIds(store.getState(), series.tags).map(({tagSlug}) => tagSlug);
    logRatingShown(series, episodeId, slugs, 'toast');
  });
  useEffect(() => {
    enter();
    return pendingReaction.drop;
  }, []);
  function settle() {
    dispatch(setPostPlayToastReaction({seriesId: videoId, reaction: picked ?? POST_PLAY_NO_ANSWER}));
    onSettled();
    pendingReaction.settle();
  }
  const settleAnswer = useEffectEvent(settle);
  const progress = useCountdown({
    durationMs: ANSWER_WITHIN_MS,
    isOff: picked !== undefined,
    isPaused,
    onEnd: settle,
  });
  // The format that the viewer has turned to asks nothing.
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  useEffect(() => {
    if (isHorizontal) settleAnswer();
  }, [isHorizontal]);
  useEffect(() => (picked ? clock.after(ANSWER_SHOWS_MS, () => settleAnswer()) : undefined), [picked]);

  function pick(reaction: EPostPlayReaction) {
    if (reaction === picked) return;
    logRatingAnswered(series, reaction, clock.monotonicNow() - shownAt.current, 'toast');
    if (reaction === EPostPlayReaction.LoveThis) prefetchPostPlayRecommendations(series);
    setPicked(reaction);
  }
  return (
    <PlayerToast testID="player_postplay_toast" progress={progress} style={styles.toast}>
      <CustomText text={t('postPlayHowIsIt')} type={EText.HeadlineBold} color={theme.textOnColor} />
      <View style={styles.reactions}>
        {reactions.map(look => (
          <ToastReactionButton
            key={look.reaction}
            look={look}
            isSelected={picked === look.reaction}
            isDimmed={picked !== undefined && picked !== look.reaction}
            onPress={pick}
          />
        ))}
      </View>
    </PlayerToast>
  );
}

const createStyles = (isBeside: boolean) =>
  StyleSheet.create({
    toast: {
      ...GLASS,
      gap: verticalScale(12),
      paddingVertical: verticalScale(14),
      paddingHorizontal: horizontalScale(isBeside ? 12 : 20),
      borderRadius: moderateScale(20),
    },
    reactions: {flexDirection: 'row', gap: horizontalScale(isBeside ? 4 : 16)},
  });
