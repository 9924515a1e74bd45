import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import {type SharedValue, useAnimatedReaction, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';

import {EText} from '#/core/constants/enumerations/EText';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {findSeenPlace} from '#/features/library/history/seenPlace';
import {selectorBannerVideoMuted} from '#/state/home/mainScreenSelectors';
import {setBannerVideoMuted} from '#/state/home/mainScreenSlice';
import {SoundButton} from '#/ui/controls/SoundButton';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import * as events from '../flow/postPlayEvents';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {getGlassDisc} from '../getGlassDisc';
import {MyListDiscButton} from '../MyListDiscButton';
import {CoverBackdrop, LIGHT} from '../picture/CoverBackdrop';
import {HEADLINES} from '../recommendations/headlines';
import {useFirstEpisodes} from '../recommendations/useFirstEpisodes';
import {useOffer} from '../recommendations/useOffer';
import {useCountdown} from '../useCountdown';
import {usePostPlayRuns} from '../usePostPlayRuns';
import {CardCarousel} from './CardCarousel';
import {CardCloseButton} from './CardCloseButton';
import {CardDots} from './CardDots';
import {createCardStyles} from './cardLayout';
import {CardMeta} from './CardMeta';
import {CardPlayButton} from './CardPlayButton';

const COUNTDOWN_MS = 8_000;

/** Large cards of what to watch next. The one in view plays, and becomes the viewer's series when they do nothing. */
export function CardStep({flow}: {flow: PostPlayFlow}) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {getState} = useAppStore();
  const {series, recommendations, cardRun, attribute, place} = flow;
  const {width, height} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createCardStyles, width, height, top, bottom);
  const disc = useStyles(getGlassDisc, 48);
  const runs = usePostPlayRuns();
  const isMuted = useAppSelector(selectorBannerVideoMuted);
  const firstEpisodes = useFirstEpisodes(recommendations, cardRun?.firstEpisodes);
  const firstIndex = cardRun?.nextIndex ?? 0;
  const [index, setIndex] = useState(firstIndex);
  const [hasSwiped, setHasSwiped] = useState(false);
  const position = useRef(0);
  const scroll = useSharedValue(firstIndex);
  const isMoving = useIsMoving(scroll, index);

  const card = recommendations[index]!;
  const {getHeadline, report, play, skip} = useOffer(flow, index, firstEpisodes);
  const reportCard = useEffectEvent(() => events.logCardShown(card, index, series.videoId, attribute));
  useEffect(() => reportCard(), [index]);
  const progress = useCountdown({
    durationMs: COUNTDOWN_MS,
    turn: index,
    isOff: cardRun !== undefined && !hasSwiped,
    // Nothing starts under the viewer's finger.
    isPaused: !runs || isMoving,
    onEnd: () => play('autoplay', position.current),
  });

  const playCard = () => play('tap', position.current);
  function show(next: number) {
    if (next === index) return;
    position.current = 0;
    setIndex(next);
    setHasSwiped(true);
    report('swipe', next);
  }
  function toggleSound() {
    dispatch(setBannerVideoMuted(!isMuted));
    report('mute');
  }
  const headline = (
    <CustomText
      text={t(HEADLINES[getHeadline(card.postPlayMatch)])}
      type={EText.Title4Bold}
      color={theme.textOnColor}
      numberOfLines={2}
      addStyles={styles.headline}
    />
  );
  return (
    <View style={styles.screen} testID="post_play_cards">
      <CoverBackdrop uri={card.coverUrl} shade={LIGHT} />
      <View style={styles.header}>
        <CardCloseButton onPress={skip} />
        {!styles.isBeside && headline}
      </View>
      <CardCarousel
        recommendations={recommendations}
        firstEpisodes={firstEpisodes}
        index={index}
        scroll={scroll}
        styles={styles}
        canPlay={runs}
        onShow={show}
        onChoose={playCard}
        onTime={seconds => {
          position.current = seconds;
        }}
      />
      <View style={styles.controls}>
        {styles.isBeside && (
          <View style={styles.texts}>
            {headline}
            <CardMeta series={card} styles={styles} />
          </View>
        )}
        <View style={styles.buttons}>
          <CardPlayButton
            width={styles.playWidth}
            episodeNumber={findSeenPlace(getState(), card.videoId)?.episodeNumber || 1}
            progress={progress}
            onPress={playCard}
          />
          <MyListDiscButton series={card} place={place} onPress={() => report('my_list')} />
          <SoundButton
            testID="post_play_card_sound"
            isMuted={isMuted}
            look="refresh"
            hitSlop={0}
            iconSize={20}
            addStyles={disc}
            onPress={toggleSound}
          />
        </View>
        <CardDots ids={recommendations.map(({videoId}) => videoId)} activeIndex={index} />
      </View>
    </View>
  );
}

/** The cards are on their way, or held between two places. */
function useIsMoving(scroll: SharedValue<number>, index: number) {
  const [isMoving, setIsMoving] = useState(false);
  useAnimatedReaction(
    () => Math.abs(scroll.value - index) > 0.02,
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(setIsMoving, now);
    },
  );
  return isMoving;
}
