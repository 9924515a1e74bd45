import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {type SharedValue, useAnimatedReaction, useAnimatedStyle} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {getNearestItem} from '#/ui/lists/carouselLayout';
import {BlurredCover} from '#/ui/media/BlurredCover';

import {getLayerOpacity} from './layerOpacity';

type Props = {
  series: readonly SeriesCard[];
  /** Of the carousel in front, in slides. */
  progress: SharedValue<number>;
  style: StyleProp<ViewStyle>;
};

/** The covers of a carousel as its backdrop: they fade into each other as the slides move. */
export function KelvoranAmbientBackground({series, progress, style}: Props) {
  const count = series.length;
  const [nearest, setNearest] = useState(0);
  useAnimatedReaction(
    () => getNearestItem(progress.value, count),
    (index, previous) => {
      if (index !== previous) scheduleOnRN(setNearest, index);
    },
  );
  // A blurred picture is dear, and no more than two are seen at a time.
  const isNear = (index: number) => [0, 1, count - 1].includes((index - nearest + count) % count);
  return (
    <View style={[styles.ground, style]}>
      {series.map(
        (one, index) =>
          isNear(index) && (
            <Layer key={one.videoId} series={one} index={index} count={count} progress={progress} />
          ),
      )}
    </View>
  );
}

type LayerProps = {series: SeriesCard; index: number; count: number; progress: SharedValue<number>};

function Layer({series, index, count, progress}: LayerProps) {
  const fade = useAnimatedStyle(() => ({opacity: getLayerOpacity(progress.value, index, count)}));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, KEPT, fade]}>
      <BlurredCover uri={series.coverUrl} blurHash={series.coverBlurHash} style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

/** A browser would blur it anew for each step of the fade. */
const KEPT = {willChange: 'opacity'} as ViewStyle;

const styles = StyleSheet.create({
  ground: {backgroundColor: theme.bgPrimary, overflow: 'hidden', pointerEvents: 'none'},
});
