import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {type EPostPlayReaction} from '#/core/records/PostPlayAnswers';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CARD_BORDER_COLOR, KICKER_COLOR} from '../colors';
import {logRatingAnswered, logRatingShown} from '../flow/postPlayEvents';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {isLowWindow} from '../isLowWindow';
import {CoverBackdrop} from '../picture/CoverBackdrop';
import {ReactionButton} from './ReactionButton';
import {reactions} from './reactions';
import {SkipButton} from './SkipButton';
import {StepScreen} from './StepScreen';

/** Leaves time to see the answer taken. */
const REACTION_CONFIRM_MS = 700;

/** How was the series? */
export function RatingStep({flow}: {flow: PostPlayFlow}) {
  const {t} = useTranslation();
  const {series, lastEpisodeId, finishedSlugs, look} = flow;
  const styles = useStyles(createStyles, useDimensions().height);
  const [selected, setSelected] = useState<EPostPlayReaction>();
  const shownAt = useRef(0);
  const enter = useEffectEvent(() => {
    shownAt.current = clock.monotonicNow();
    logRatingShown(series, lastEpisodeId, finishedSlugs, 'full-screen');
  });
  useEffect(() => enter(), []);
  const goOn = useEffectEvent(() => selected && flow.react(selected));
  useEffect(() => (selected ? clock.after(REACTION_CONFIRM_MS, () => goOn()) : undefined), [selected]);

  function react(reaction: EPostPlayReaction) {
    logRatingAnswered(series, reaction, clock.monotonicNow() - shownAt.current, 'full-screen');
    setSelected(reaction);
  }
  return (
    <StepScreen
      testID="post_play_rating"
      background={<CoverBackdrop uri={series.coverUrl} />}
      header={
        <View style={styles.header}>
          {!look.asksLovedMost && (
            <SkipButton
              testID="post_play_rating_skip"
              disabled={Boolean(selected)}
              onPress={flow.skipRating}
            />
          )}
        </View>
      }
      onBack={() => !selected && flow.skipRating()}
    >
      <PosterImage uri={series.coverUrl} blurHash={series.coverBlurHash} style={styles.poster} />
      <CustomText
        role="heading"
        text={t('postPlayHowWasIt')}
        type={EText.LargeTitle2Bold}
        color={theme.textOnColor}
        addStyles={styles.title}
      />
      <CustomText
        text={series.name}
        type={EText.CaptionBold}
        color={KICKER_COLOR}
        numberOfLines={2}
        addStyles={styles.name}
      />
      <View style={styles.reactions}>
        {reactions.map(one => (
          <ReactionButton
            key={one.reaction}
            look={one}
            isSelected={selected === one.reaction}
            isDimmed={selected !== undefined && selected !== one.reaction}
            disabled={selected !== undefined}
            onPress={react}
          />
        ))}
      </View>
    </StepScreen>
  );
}

const createStyles = (windowHeight: number) => {
  const isLow = isLowWindow(windowHeight);
  const posterHeight = Math.min(verticalScale(330), windowHeight * (isLow ? 0.22 : 0.42));
  return StyleSheet.create({
    header: {
      height: verticalScale(56),
      alignItems: 'flex-end',
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(16),
    },
    poster: {
      width: (posterHeight * 2) / 3,
      height: posterHeight,
      borderWidth: 1,
      borderColor: CARD_BORDER_COLOR,
      borderRadius: moderateScale(14),
    },
    title: {marginTop: verticalScale(isLow ? 8 : 24), textAlign: 'center'},
    name: {marginTop: verticalScale(6), textAlign: 'center'},
    reactions: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: horizontalScale(12),
      marginTop: verticalScale(isLow ? 12 : 28),
    },
  });
};
