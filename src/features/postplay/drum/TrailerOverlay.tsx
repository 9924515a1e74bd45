import {useEffect, useEffectEvent, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {scheduleOnRN} from 'react-native-worklets';

import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {PosterImage} from '#/ui/media/PosterImage';
import {evenWhenReduced} from '#/ui/motion/springs';
import {useStyles} from '#/ui/styles/useStyles';

import {CoverBackdrop} from '../picture/CoverBackdrop';
import {RecommendedSeriesPlayer} from '../preview/RecommendedSeriesPlayer';
import {TrailerControls, type TrailerOffer} from './TrailerControls';

const GROWS_IN_MS = 450;
/** Who has waited so long for the video gets to see its poster. */
const GROWS_AFTER_MS = 1_500;
const CONTROLS_SHOW_MS = 3_500;

type CardFrame = {x: number; y: number; width: number; height: number};

type Props = {
  offer: TrailerOffer;
  counter: string;
  /** Of the card from which the trailer grows. */
  frame: CardFrame;
  progress: SharedValue<number>;
  /** Its time runs. */
  isReady: boolean;
  canPlay: boolean;
  isMuted: boolean;
  /** It shrinks back into its card. */
  isClosing: boolean;
  onReady: () => void;
  onClose: () => void;
  onClosed: () => void;
};

/** A series' trailer over the whole screen. A tap shows its controls. */
export function TrailerOverlay({offer, counter, frame, progress, isReady, isClosing, ...player}: Props) {
  const {canPlay, isMuted, onReady, onClose, onClosed} = player;
  const {series} = offer;
  const {width, height, playerWidth} = useDimensions();
  const pictureWidth = Math.min(width, playerWidth);
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom, pictureWidth);
  const [hasControls, setHasControls] = useState(false);
  const [controlsHeight, setControlsHeight] = useState(0);
  const [isLate, setIsLate] = useState(false);
  useEffect(() => clock.after(GROWS_AFTER_MS, () => setIsLate(true)), []);
  useEffect(
    () => (hasControls ? clock.after(CONTROLS_SHOW_MS, () => setHasControls(false)) : undefined),
    [hasControls],
  );
  const isRevealed = isReady || isLate;
  const {growing, staying} = useGrowth({frame, isRevealed, isClosing, onClosed});
  const running = useAnimatedStyle(() => ({transform: [{scaleX: progress.value}]}));
  return (
    <Animated.View
      style={[styles.frame, growing, !isRevealed && styles.hidden]}
      testID="post_play_trailer_overlay"
    >
      <Animated.View style={[{width, height}, staying]}>
        {pictureWidth < width && <CoverBackdrop uri={series.coverUrl} />}
        <View style={styles.picture}>
          <PosterImage
            uri={series.clearCover ?? series.coverUrl}
            hideSkeletonLoader
            style={StyleSheet.absoluteFill}
          />
          {series.episodeToPlay && (
            <RecommendedSeriesPlayer
              episode={series.episodeToPlay}
              canPlay={canPlay}
              isMuted={isMuted}
              height={height}
              subtitlesFooterHeight={hasControls ? controlsHeight : 0}
              onPlaybackTime={onReady}
              onFailed={onClose}
            />
          )}
        </View>
        <Pressable
          testID="post_play_trailer"
          aria-label={series.name}
          style={StyleSheet.absoluteFill}
          onPress={() => setHasControls(!hasControls)}
        />
        {hasControls && !isClosing && (
          <TrailerControls offer={offer} counter={counter} onClose={onClose} onHeight={setControlsHeight} />
        )}
        {!isClosing && (
          <View style={styles.track}>{isReady && <Animated.View style={[styles.time, running]} />}</View>
        )}
      </Animated.View>
    </Animated.View>
  );
}

type Growth = Pick<Props, 'frame' | 'isClosing' | 'onClosed'> & {isRevealed: boolean};

/** From the card's frame to the whole window, and back. */
function useGrowth({frame, isRevealed, isClosing, onClosed}: Growth) {
  const {width, height} = useDimensions();
  const radius = useStyles(getRadius);
  const expand = useSharedValue(0);
  const end = useEffectEvent(onClosed);
  useEffect(() => {
    if (!isRevealed && !isClosing) return;
    const close = () => end();
    const timing = {duration: GROWS_IN_MS, easing: Easing.out(Easing.cubic), ...evenWhenReduced};
    expand.set(
      isClosing
        ? withTiming(0, timing, isFinished => isFinished && scheduleOnRN(close))
        : withTiming(1, timing),
    );
  }, [isRevealed, isClosing, expand]);
  const growing = useAnimatedStyle(() => {
    const rest = 1 - expand.value;
    return {
      opacity: Math.min(expand.value / 0.6, 1),
      top: frame.y * rest,
      left: frame.x * rest,
      width: frame.width + (width - frame.width) * expand.value,
      height: frame.height + (height - frame.height) * expand.value,
      borderRadius: radius * rest,
    };
  });
  // The picture stays where it is while its frame grows.
  const staying = useAnimatedStyle(() => ({
    transform: [{translateX: -frame.x * (1 - expand.value)}, {translateY: -frame.y * (1 - expand.value)}],
  }));
  return {growing, staying};
}

const getRadius = () => moderateScale(16);

const createStyles = (bottom: number, pictureWidth: number) =>
  StyleSheet.create({
    frame: {position: 'absolute', overflow: 'hidden', backgroundColor: theme.bgPrimary},
    hidden: {pointerEvents: 'none'},
    picture: {width: pictureWidth, height: '100%', alignSelf: 'center'},
    track: {
      position: 'absolute',
      bottom: bottom + verticalScale(16),
      alignSelf: 'center',
      width: pictureWidth - horizontalScale(32),
      height: 3,
      overflow: 'hidden',
      borderRadius: 2,
      backgroundColor: 'rgba(255, 255, 255, 0.2)',
      pointerEvents: 'none',
    },
    time: {...StyleSheet.absoluteFill, backgroundColor: theme.bgWhite, transformOrigin: 'left'},
  });
