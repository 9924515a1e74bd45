import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedReaction, useAnimatedStyle} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {theme} from '#/core/theme/theme';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {BlurredCover} from '#/ui/media/BlurredCover';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

type Props = {
  series: readonly SeriesRecord[];
  /** The row's offset. */
  scrollX: SharedValue<number>;
  /** From one card's start to the next. */
  pitch: number;
};

const shade = (opacity: number) => `rgba(4, 4, 5, ${opacity})`;
const DIM = {colors: [1, 0.45, 0.6, 1].map(shade), locations: [0, 0.12, 0.6, 1]};
const FADE = {colors: [0, 0, 0.65, 1].map(shade), locations: [0, 0.6608, 0.8304, 1]};

/** In cards; the leading one counts as 0. */
function getProgress(scrollX: SharedValue<number>, pitch: number) {
  'worklet';
  return pitch > 0 ? scrollX.value / pitch : 0;
}

/** The covers behind the row, out of focus. They follow the cards as the row is swiped. */
export function EarlyAccessBackdrop({series, scrollX, pitch}: Props) {
  const [first, setFirst] = useState(0);
  const {width} = useDimensions();
  const {horizontal: unit} = useLayoutScale();
  useAnimatedReaction(
    () => Math.floor(Math.max(0, getProgress(scrollX, pitch))),
    (now, before) => {
      if (now !== before) scheduleOnRN(setFirst, now);
    },
  );
  const cover = {left: -40 * unit, top: -40 * unit, width: width + 80 * unit, height: 369.44 * unit};
  return (
    <View style={[styles.box, {height: 283 * unit}]}>
      {series.map(
        (item, index) =>
          index >= first - 1 &&
          index <= first + 2 && (
            <Layer key={item.videoId} {...{index, scrollX, pitch}} last={series.length - 1}>
              <BlurredCover uri={item.coverUrl} blurHash={item.coverBlurHash} style={[styles.cover, cover]} />
            </Layer>
          ),
      )}
      <GradientView {...DIM} style={[styles.cover, styles.band, {height: 289.44 * unit}]} />
      <GradientView {...FADE} style={StyleSheet.absoluteFill} />
    </View>
  );
}

type LayerProps = Pick<Props, 'scrollX' | 'pitch'> & {
  index: number;
  last: number;
  children: ReactNode;
};

/** Each cover fades in over the one before. */
function Layer({index, last, scrollX, pitch, children}: LayerProps) {
  const fade = useAnimatedStyle(() => {
    const progress = Math.min(last, Math.max(0, getProgress(scrollX, pitch)));
    const current = Math.floor(progress);
    return {opacity: index === current ? 1 : index === current + 1 ? progress - current : 0};
  });
  return <Animated.View style={[StyleSheet.absoluteFill, fade]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    // Not over the next row's title.
    maxHeight: '100%',
    overflow: 'hidden',
    backgroundColor: theme.bgPrimary,
    pointerEvents: 'none',
  },
  cover: {position: 'absolute'},
  band: {top: 0, left: 0, right: 0},
});
