import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {typography} from '#/core/scaling/typography';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectorBannerVideoMuted} from '#/state/home/mainScreenSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {durations} from '#/ui/motion/motion';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {KICKER_COLOR} from '../colors';
import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {isLowWindow} from '../isLowWindow';
import {CoverBackdrop} from '../picture/CoverBackdrop';
import {HEADLINES} from '../recommendations/headlines';
import {useOffer} from '../recommendations/useOffer';
import {SkipButton} from '../steps/SkipButton';
import {usePostPlayRuns} from '../usePostPlayRuns';
import {getSeriesAt} from './drumMath';
import {OtherPicks} from './OtherPicks';
import {RecommendationInfo} from './RecommendationInfo';
import {RecommendationsDrum} from './RecommendationsDrum';
import {TrailerOverlay} from './TrailerOverlay';
import {useDrumTour} from './useDrumTour';

/** As many as the row of picks holds on a phone. */
const SHOWN_SERIES = 3;

/** A few series on a drum, each with its trailer. */
export function DrumStep({flow}: {flow: PostPlayFlow}) {
  const {t} = useTranslation();
  const {width, height} = useDimensions();
  const {card, ...styles} = useStyles(createStyles, useSafeAreaInsets().top, height);
  const series = flow.recommendations.slice(0, SHOWN_SERIES);
  const runs = usePostPlayRuns();
  const isMuted = useAppSelector(selectorBannerVideoMuted);
  const tour = useDrumTour(series.length, !runs);
  const {phase, index} = tour;
  const active = series[index]!;
  const {getHeadline, report, play, skip} = useOffer({...flow, recommendations: series}, index);
  const isAtRest = phase === 'scene' || phase === 'choice';
  const isTrailerOpen = phase === 'trailer' || phase === 'closing';
  const offer = {
    series: active,
    place: flow.place,
    onPlay: () => play('tap'),
    onMyList: () => report('my_list'),
  };
  function turnTo(next: number, turn: () => void) {
    if (next !== index) report('swipe', next);
    turn();
  }
  function choose(slot: number) {
    const next = getSeriesAt(slot, series.length);
    if (next === index) play('tap');
    else turnTo(next, () => tour.chooseSlot(slot));
  }
  return (
    <View style={styles.screen} testID="post_play_drum">
      <CoverBackdrop uri={active.coverUrl} />
      <View style={styles.header}>
        <View style={styles.titles}>
          <CustomText
            text={t('postPlayNextForYou')}
            type={EText.Caption2SemiBold}
            color={KICKER_COLOR}
            addStyles={typography.textTransformUppercase}
          />
          <CustomText
            text={t(HEADLINES[getHeadline(active.postPlayMatch)])}
            type={EText.Title1Bold}
            color={theme.textOnColor}
            numberOfLines={1}
            adjustsFontSizeToFit
            minimumFontScale={0.7}
          />
        </View>
        <SkipButton testID="post_play_recommendations_skip" onPress={skip} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.column}>
        <RecommendationsDrum
          coverUrls={series.map(({coverUrl}) => coverUrl)}
          slotsCount={tour.slotsCount}
          position={tour.position}
          width={width}
          cardWidth={card.width}
          cardHeight={card.height}
          isInteractive={phase === 'choice'}
          onDragStart={tour.stopDwelling}
          onSettle={slot => turnTo(getSeriesAt(slot, series.length), () => tour.settleOn(slot))}
          onCardPress={choose}
        />
        <Animated.View style={[styles.info, fading, isAtRest ? shown : hidden]}>
          <RecommendationInfo {...offer} />
        </Animated.View>
        <OtherPicks
          series={series}
          activeIndex={index}
          onSelect={next => turnTo(next, () => tour.chooseSeries(next))}
        />
      </ScrollView>
      {isTrailerOpen && (
        <TrailerOverlay
          key={active.videoId}
          offer={offer}
          counter={`${index + 1} / ${series.length}`}
          frame={{x: (width - card.width) / 2, y: card.top, width: card.width, height: card.height}}
          progress={tour.progress}
          isReady={tour.isReady}
          canPlay={runs && phase === 'trailer'}
          isMuted={isMuted}
          isClosing={phase === 'closing'}
          onReady={tour.markReady}
          onClose={tour.closeTrailer}
          onClosed={tour.endTrailer}
        />
      )}
    </View>
  );
}

const fading = {transitionProperty: 'opacity', transitionDuration: durations.standard} as const;
const shown = {opacity: 1, pointerEvents: 'auto'} as const;
const hidden = {opacity: 0, pointerEvents: 'none'} as const;

const createStyles = (top: number, windowHeight: number) => {
  const header = top + verticalScale(72);
  const height = Math.min(verticalScale(380), windowHeight * (isLowWindow(windowHeight) ? 0.4 : 0.55));
  return {
    card: {width: (height * 2) / 3, height, top: header},
    ...StyleSheet.create({
      screen: {flex: 1, backgroundColor: theme.bgPrimary},
      header: {
        height: header,
        flexDirection: 'row',
        alignItems: 'center',
        gap: horizontalScale(16),
        paddingTop: top,
        paddingHorizontal: horizontalScale(16),
      },
      titles: {flex: 1, gap: verticalScale(2)},
      column: {alignItems: 'center', gap: verticalScale(20), paddingBottom: verticalScale(32)},
      info: {width: '100%', alignItems: 'center', paddingHorizontal: horizontalScale(16)},
    }),
  };
};
