import {StyleSheet} from 'react-native';
import {type SharedValue} from 'react-native-reanimated';

import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {type FirstEpisodes} from '#/state/library/recommendedSeriesRequests';
import {carouselScrollTiming, isAtRest} from '#/ui/lists/carouselLayout';
import {FocusableCarousel} from '#/ui/lists/FocusableCarousel';

import {type CardStyles} from './cardLayout';
import {CardPage} from './CardPage';

type Props = {
  recommendations: readonly RecommendedSeries[];
  firstEpisodes: FirstEpisodes;
  index: number;
  /** In cards. */
  scroll: SharedValue<number>;
  styles: CardStyles;
  canPlay: boolean;
  onShow: (index: number) => void;
  /** The card in view was pressed. */
  onChoose: () => void;
  /** In seconds of the preview. */
  onTime: (seconds: number) => void;
};

/** One card in view, its neighbours beside it. Fingers and arrow keys move them. */
export function CardCarousel({recommendations, firstEpisodes, index, scroll, styles, ...rest}: Props) {
  const {canPlay, onShow, onChoose, onTime} = rest;
  const cards = useSeriesCards(recommendations);
  const {step, stageWidth} = styles;
  return (
    <FocusableCarousel
      data={cards}
      keyExtractor={({videoId}) => videoId}
      defaultIndex={index}
      activeIndex={index}
      accessibilityLabel={cards[index]?.name}
      highlightsItem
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
      style={{width: stageWidth, height: StyleSheet.flatten(styles.stage).height}}
      onSnapToItem={onShow}
      // Who has moved on doesn't mean the card that leaves.
      onChoose={() => isAtRest(scroll.get()) && onChoose()}
      renderItem={({item, index: place, isHighlighted, press}) => (
        <CardPage
          series={recommendations[place]!}
          styles={styles}
          testID={`post_play_card_${place}`}
          isHighlighted={isHighlighted}
          preview={place === index ? firstEpisodes[item.videoId] : undefined}
          canPlay={canPlay}
          onTime={onTime}
          onPress={press}
        />
      )}
    />
  );
}
