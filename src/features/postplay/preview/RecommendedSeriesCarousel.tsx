import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {interpolate} from 'react-native-reanimated';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {useIsAppActive} from '#/platform/appState/useIsAppActive';
import {selectorIsCovered} from '#/state/app/layers';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {carouselScrollTiming} from '#/ui/lists/carouselLayout';
import {FocusableCarousel} from '#/ui/lists/FocusableCarousel';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';

import {RecommendedSeriesPlayer} from './RecommendedSeriesPlayer';

type Props = {
  data: readonly RecommendedSeries[];
  onSnapToActiveItem: (series: RecommendedSeries) => void;
  navigateToRecommendedSeries: (choice: {index: number; isTriggeredOnVideoEnd: boolean}) => void;
  /** Previews play only while it is. */
  isScreenFocused: boolean;
  /** Begins the cards' test ids. */
  testIDPrefix: string;
  /** In place of half the window's. */
  cardHeight?: number;
};

const PLACES = [-2, -1, 0, 1, 2];
const OPACITIES = [0, 0.6, 1, 0.6, 0];
const NEIGHBOUR_SCALE = 0.86;
const BORDER = {borderColor: theme.borderMainTertiary};
/** The keyboard stands on it. */
const HIGHLIGHT = {borderColor: theme.iconPrimary, borderWidth: 2};

/** It may be part of that sheet. */
const selectIsCovered = selectorIsCovered('screen', ['recommendations']);

/** Series in a ring. The one in the middle plays its preview, and starts when that has ended. */
export function RecommendedSeriesCarousel(props: Props) {
  const {width, height} = useDimensions();
  const cardHeight = props.cardHeight ?? height / 2;
  const {card} = useStyles(getCard, cardHeight);
  const [first] = props.data;
  return (
    <View style={{width, height: card.height}}>
      {first ? (
        // Another list starts from its first series.
        <Ring key={first.videoId} {...props} cardHeight={cardHeight} />
      ) : (
        <SkeletonLoader style={[card, styles.awaited]} />
      )}
    </View>
  );
}

function Ring({data, cardHeight, testIDPrefix, isScreenFocused, ...actions}: Required<Props>) {
  const {onSnapToActiveItem, navigateToRecommendedSeries} = actions;
  const {width} = useDimensions();
  const {card, step} = useStyles(getCard, cardHeight);
  const [activeIndex, setActiveIndex] = useState(0);
  const active = data[activeIndex];
  // A preview that ends unseen would start its series.
  const isCovered = useAppSelector(selectIsCovered);
  const canPlay = useIsAppActive() && isScreenFocused && !isCovered;
  const report = useEffectEvent(() => active && onSnapToActiveItem(active));
  useEffect(() => void report(), [active?.videoId]);

  return (
    <FocusableCarousel
      data={data}
      activeIndex={activeIndex}
      accessibilityLabel={active?.name}
      highlightsItem
      keyExtractor={({videoId}) => videoId}
      loop
      showsNeighbours
      renderWindowSize={5}
      animation={carouselScrollTiming(400)}
      itemAnimation={place => {
        'worklet';
        const scale = interpolate(place, [-1, 0, 1], [NEIGHBOUR_SCALE, 1, NEIGHBOUR_SCALE], 'clamp');
        return {
          opacity: interpolate(place, PLACES, OPACITIES, 'clamp'),
          transform: [{translateX: place * step}, {scale}],
          zIndex: Math.round(10 - Math.abs(place)),
        };
      }}
      style={{width, height: card.height}}
      onIndexChange={setActiveIndex}
      onChoose={index => navigateToRecommendedSeries({index, isTriggeredOnVideoEnd: false})}
      renderItem={({item, index, isHighlighted, press}) => (
        <View style={styles.slot}>
          <PressableScale
            testID={`${testIDPrefix}_card_${index + 1}`}
            accessibilityLabel={item.name}
            // The carousel around it has the keyboard's focus.
            focusEnabled={false}
            activeScale={0.98}
            hoverOpacity={1}
            focusRingRadius={card.borderRadius}
            onPress={press}
          >
            <ViewWithInnerBorder
              style={card}
              {...(isHighlighted ? HIGHLIGHT : BORDER)}
              borderRadius={card.borderRadius}
            >
              <PosterImage
                uri={item.coverUrl}
                blurHash={item.coverBlurHash}
                style={StyleSheet.absoluteFill}
              />
              {item.episodeToPlay && index === activeIndex && (
                <RecommendedSeriesPlayer
                  isMuted
                  episode={item.episodeToPlay}
                  canPlay={canPlay}
                  height={card.height}
                  onVideoEnd={() => {
                    if (!appLaunchParamsUtils.disableRecommendedSeriesAutoplay)
                      navigateToRecommendedSeries({index, isTriggeredOnVideoEnd: true});
                  }}
                />
              )}
            </ViewWithInnerBorder>
          </PressableScale>
        </View>
      )}
    />
  );
}

function getCard(maxHeight: number) {
  const height = Math.min(maxHeight, horizontalScale(271) * 1.5);
  const width = (height * 2) / 3;
  return {
    card: {width, height, borderRadius: moderateScale(16), overflow: 'hidden' as const},
    /** Neighbours stand a gap apart from the one in the middle. */
    step: (width * (1 + NEIGHBOUR_SCALE)) / 2 + horizontalScale(14),
  };
}

const styles = StyleSheet.create({
  slot: {flex: 1, alignItems: 'center', pointerEvents: 'box-none'},
  awaited: {alignSelf: 'center'},
});
