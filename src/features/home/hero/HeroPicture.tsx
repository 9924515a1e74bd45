import {StyleSheet} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import {BLACK_BLURHASH} from '#/core/scaling/layoutConstants';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {VideoPicture} from '#/features/playback/engine/VideoPicture';
import {type VideoSlot} from '#/features/playback/engine/VideoSlot';
import {Picture} from '#/ui/media/Picture';
import {durations} from '#/ui/motion/motion';

const {CLAMP} = Extrapolation;
const CLIP_HEIGHT_TO_WIDTH = 16 / 9;
/** A place lower than the picture shows more of its upper part: there are the faces. */
const ABOVE = 0.15;
/** The cover's hash stands in; a cover that was there before comes back at once. */
const loadedCovers = new Set<string>();

type Props = {
  item: SeriesCard;
  slot: VideoSlot;
  width: number;
  height: number;
  /** How far the list has gone, at most the hero's height. */
  scrolled: SharedValue<number>;
  coverOpacity: SharedValue<number>;
};

/** The item's cover above its clip. Both stay behind the list's scrolling, and the cover returns with it. */
export function HeroPicture({item, slot, width, height, scrolled, coverOpacity}: Props) {
  const clipHeight = Math.max(height, width * CLIP_HEIGHT_TO_WIDTH);
  const clipPlace = {height: clipHeight, top: (height - clipHeight) * ABOVE};
  const coverUrl = item.clearCover || item.coverUrl;

  const coverStyle = useAnimatedStyle(() => {
    const base = interpolate(scrolled.value, [0, height / 2], [1, 0.5], CLAMP);
    const reveal = interpolate(scrolled.value, [0, Math.min(height / 4, 100)], [0, 1], CLAMP);
    return {
      opacity: coverOpacity.value === 1 ? base : Math.max(coverOpacity.value, reveal * base),
      transform: [{translateY: scrolled.value * 0.8}],
    };
  });
  const videoStyle = useAnimatedStyle(() => {
    return {
      opacity: interpolate(scrolled.value, [0, height / 4], [1, 0], CLAMP),
      transform: [{translateY: scrolled.value * 0.9}],
    };
  });
  return (
    <>
      <Animated.View style={[styles.layer, videoStyle]}>
        <VideoPicture slot={slot} style={[styles.clip, clipPlace]} />
      </Animated.View>
      <Animated.View style={[styles.layer, coverStyle]}>
        <Picture
          uri={coverUrl}
          blurHash={item.coverBlurHash || BLACK_BLURHASH}
          fit="cover"
          above={ABOVE}
          isUrgent
          fade={loadedCovers.has(coverUrl) ? 0 : durations.standard}
          blurRadius={0}
          style={styles.layer}
          onLoad={() => void loadedCovers.add(coverUrl)}
        />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill},
  clip: {position: 'absolute', right: 0, left: 0},
});
