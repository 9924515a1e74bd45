import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useAnimatedReaction, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {theme} from '#/core/theme/theme';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {SaveToMyListButton} from '#/features/library/myList/SaveToMyListButton';
import {selectorBannerVideoMuted} from '#/state/home/mainScreenSelectors';
import {setBannerVideoMuted} from '#/state/home/mainScreenSlice';
import {SoundButton} from '#/ui/controls/SoundButton';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {FocusableView} from '#/ui/focus/FocusableView';
import {Carousel, type CarouselRef} from '#/ui/lists/Carousel';
import {carouselScrollTiming, isAtRest} from '#/ui/lists/carouselLayout';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import * as events from '../flow/postPlayEvents';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {getRoundButton} from '../getRoundButton';
import {CoverBackdrop, LIGHT} from '../picture/CoverBackdrop';
import {RecommendedSeriesPlayer} from '../preview/RecommendedSeriesPlayer';
import {HEADLINES} from '../recommendations/headlines';
import {useFirstEpisodes} from '../recommendations/useFirstEpisodes';
import {useOffer} from '../recommendations/useOffer';
import {useCountdown} from '../useCountdown';
import {usePostPlayRuns} from '../usePostPlayRuns';
import {CardDots} from './CardDots';
import {CardGlassButton} from './CardGlassButton';
import {createCardStyles} from './cardLayout';
import {CardPage} from './CardPage';
import {CardPlayButton} from './CardPlayButton';

const SHOWN_TAGS = 3;
const COUNTDOWN_MS = 8_000;

/** Large cards of what to watch next. The one in view plays, and becomes the viewer's series when they do nothing. */
export function CardStep({flow}: {flow: PostPlayFlow}) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {series, recommendations, cardRun, attribute, place} = flow;
  const {width, height} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createCardStyles, width, height, top, bottom);
  const runs = usePostPlayRuns();
  const isMuted = useAppSelector(selectorBannerVideoMuted);
  const cards = useSeriesCards(recommendations);
  const firstEpisodes = useFirstEpisodes(recommendations, cardRun?.firstEpisodes);
  const carousel = useRef<CarouselRef>(null);
  const firstIndex = cardRun?.nextIndex ?? 0;
  const [index, setIndex] = useState(firstIndex);
  const [hasSwiped, setHasSwiped] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);
  const position = useRef(0);
  const scroll = useSharedValue(firstIndex);
  const [isMoving, setIsMoving] = useState(false);
  useAnimatedReaction(
    () => Math.abs(scroll.value - index) > 0.02,
    (now, before) => {
      if (before !== null && now !== before) scheduleOnRN(setIsMoving, now);
    },
  );

  const card = recommendations[index]!;
  const {getHeadline, report, play, skip} = useOffer(flow, index, firstEpisodes);
  const reportCard = useEffectEvent(() => events.logCardShown(card, index, series.videoId, attribute));
  useEffect(() => reportCard(), [index]);
  const countdown = useCountdown({
    durationMs: COUNTDOWN_MS,
    turn: index,
    isOff: cardRun !== undefined && !hasSwiped,
    // Nothing starts under the viewer's finger.
    isPaused: !runs || isMoving,
    onEnd: () => play('autoplay', position.current),
  });

  function show(next: number) {
    if (next === index) return;
    position.current = 0;
    setIndex(next);
    setHasSwiped(true);
    report('swipe', next);
  }
  function press(place: number) {
    // A press that ends a swipe does nothing.
    if (!isAtRest(scroll.get())) return;
    if (place === index) play('tap', position.current);
    else carousel.current?.scrollTo({index: place, animated: true});
  }
  function toggleSound() {
    dispatch(setBannerVideoMuted(!isMuted));
    report('mute');
  }

  const {step, stageWidth, cardHeight, titleRoom} = styles;
  const stage = {width: stageWidth, height: StyleSheet.flatten(styles.stage).height};
  const episode = firstEpisodes[card.videoId];
  const round = useStyles(getRoundButton);
  return (
    <View style={styles.screen} testID="post_play_cards">
      <CoverBackdrop uri={card.coverUrl} shade={LIGHT} />
      <View style={styles.header}>
        <CardGlassButton
          testID="post_play_card_close"
          accessibilityLabel={t('close')}
          size={36}
          onPress={skip}
        >
          <CrossIcon width={22} color={theme.iconPrimary} />
        </CardGlassButton>
        <CustomText
          text={t(HEADLINES[getHeadline(card.postPlayMatch)])}
          type={EText.Title4Bold}
          color={theme.textOnColor}
          numberOfLines={styles.isBeside ? 4 : 2}
          addStyles={styles.headline}
        />
      </View>
      <FocusableView
        accessibilityLabel={card.name}
        onArrowKey={direction => carousel.current?.[direction]()}
        onActivate={() => press(index)}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
      >
        <Carousel
          // Cards of another size are laid out anew.
          key={cardHeight}
          ref={carousel}
          data={cards}
          keyExtractor={({videoId}) => videoId}
          defaultIndex={index}
          showsNeighbours
          renderWindowSize={3}
          progress={scroll}
          animation={carouselScrollTiming(400)}
          itemAnimation={place => {
            'worklet';
            return {
              opacity: 1 - 0.5 * Math.min(1, Math.abs(place)),
              transform: [{translateX: place * step}],
              zIndex: 10 - Math.round(Math.abs(place)),
            };
          }}
          style={stage}
          onSnapToItem={show}
          renderItem={({item, index: place}) => (
            <CardPage
              series={recommendations[place]!}
              meta={item.tagTitles.slice(0, SHOWN_TAGS).join(' · ')}
              styles={styles}
              testID={`post_play_card_${place}`}
              isHighlighted={hasFocus && place === index}
              onPress={() => press(place)}
              renderPreview={title =>
                place === index &&
                episode && (
                  <RecommendedSeriesPlayer
                    episode={episode}
                    canPlay={runs}
                    isMuted={isMuted}
                    height={cardHeight}
                    subtitlesFooterHeight={titleRoom}
                    onPlaybackTime={seconds => {
                      position.current = seconds;
                    }}
                  >
                    {title}
                  </RecommendedSeriesPlayer>
                )
              }
            />
          )}
        />
      </FocusableView>
      <View style={styles.controls}>
        <View style={styles.buttons}>
          <CardPlayButton
            width={styles.playWidth}
            progress={countdown.progress}
            onPress={() => play('tap', position.current)}
          />
          <SaveToMyListButton
            testID="post_play_my_list"
            accessibilityLabel={t('myList')}
            videoId={card.videoId}
            seriesName={card.name}
            place={place}
            btnText=""
            btnActiveText=""
            addStyles={round}
            onPress={() => report('my_list')}
          />
          <SoundButton
            testID="post_play_card_sound"
            isMuted={isMuted}
            look="refresh"
            hitSlop={0}
            iconSize={20}
            addStyles={round}
            onPress={toggleSound}
          />
        </View>
        <CardDots ids={recommendations.map(({videoId}) => videoId)} activeIndex={index} />
      </View>
    </View>
  );
}
