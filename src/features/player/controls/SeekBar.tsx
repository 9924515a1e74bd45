import {useState} from 'react';
import {PixelRatio, StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {formatSeconds} from '#/ui/format/formatSeconds';
import {evenWhenReduced, springs} from '#/ui/motion/springs';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SeekSlider} from './SeekSlider';
import {usePlayedFraction} from './usePlayedFraction';

type Props = {
  testID?: string;
  /** The thumb shows only while it is of use. */
  hidesThumb?: boolean;
  progress: PlaybackProgress;
  /** To a position in seconds. */
  onSeek: (position: number) => void;
  /** A finger has brought it there. */
  onDrop?: () => void;
  /** The viewer works with the bar. */
  onActivity: () => void;
};

/** In points. A finger that moves less sideways may still mean the list. */
const DRAG_STARTS_AFTER = 4;
/** After the finger has left, where it hides. */
const THUMB_STAYS_MS = 800;
const PIXELS = PixelRatio.get();

/** Follows the episode, and the finger that drags it. The episode jumps when the finger lifts. */
export function SeekBar({
  testID = 'player_seek_bar',
  hidesThumb = false,
  progress,
  onSeek,
  onDrop,
  onActivity,
}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const played = usePlayedFraction(progress);
  const dragged = useSharedValue(0);
  const isDragged = useSharedValue(false);
  const thumbOpacity = useSharedValue(hidesThumb ? 0 : 1);
  const width = useSharedValue(0);
  const [draggedTo, setDraggedTo] = useState<number>();

  const seekTo = (position: number) => {
    // Before the length is known every place would be the beginning.
    if (progress.get().duration > 0) onSeek(position);
    onActivity();
  };
  const toPosition = (fraction: number) => fraction * progress.get().duration;
  function showTime(fraction: number) {
    setDraggedTo(Math.floor(toPosition(fraction)));
    onActivity();
  }
  function drop(fraction: number, isDone: boolean) {
    setDraggedTo(undefined);
    if (!isDone) return;
    seekTo(toPosition(fraction));
    onDrop?.();
  }

  function toFraction(x: number) {
    'worklet';
    return Math.min(1, Math.max(0, x / width.value));
  }
  function showThumb() {
    'worklet';
    thumbOpacity.set(1);
  }
  function leaveThumb() {
    'worklet';
    if (!hidesThumb) return;
    const hiding = withTiming(0, {duration: 0, ...evenWhenReduced});
    thumbOpacity.set(withDelay(THUMB_STAYS_MS, hiding, evenWhenReduced.reduceMotion));
  }
  const drag = Gesture.Pan()
    .activeOffsetX([-DRAG_STARTS_AFTER, DRAG_STARTS_AFTER])
    .onStart(({x}) => {
      isDragged.set(true);
      showThumb();
      dragged.set(toFraction(x));
      scheduleOnRN(hapticFeedbackLight);
      scheduleOnRN(showTime, dragged.value);
    })
    .onUpdate(({x}) => {
      dragged.set(toFraction(x));
      scheduleOnRN(showTime, dragged.value);
    })
    .onFinalize((_, isDone) => {
      if (!isDragged.value) return;
      isDragged.set(false);
      leaveThumb();
      if (isDone) played.set(dragged.value);
      scheduleOnRN(drop, dragged.value, isDone);
    });
  const touch = Gesture.Tap().onEnd(({x}, isDone) => {
    if (!isDone) return;
    showThumb();
    leaveThumb();
    scheduleOnRN(drop, toFraction(x), true);
  });

  const trackStyle = useAnimatedStyle(() => ({
    transform: [{scaleY: withSpring(isDragged.value ? 1.6 : 1, springs.press)}],
  }));
  // In whole pixels: most frames bring an episode less than one further, and need no drawing.
  const shown = useDerivedValue(() => {
    const fraction = isDragged.value ? dragged.value : played.value;
    const pixels = width.value * PIXELS;
    return pixels > 0 ? Math.round(fraction * pixels) / pixels : fraction;
  });
  const playedStyle = useAnimatedStyle(() => ({transform: [{scaleX: shown.value}]}));
  const thumbStyle = useAnimatedStyle(() => ({
    opacity: thumbOpacity.value,
    transform: [
      {translateX: shown.value * width.value},
      {scale: withSpring(isDragged.value ? 1.6 : 1, springs.press)},
    ],
  }));
  const bubbleWidth = styles.bubble.width;
  const bubbleStyle = useAnimatedStyle(() => {
    const left = dragged.value * width.value - bubbleWidth / 2;
    return {transform: [{translateX: Math.max(0, Math.min(left, width.value - bubbleWidth))}]};
  });

  return (
    <SeekSlider testID={testID} progress={progress} onSeek={seekTo}>
      <GestureDetector gesture={Gesture.Exclusive(drag, touch)} touchAction="pan-y">
        <View
          style={styles.touchArea}
          onLayout={({nativeEvent}) => {
            width.set(nativeEvent.layout.width);
          }}
        >
          <Animated.View style={[styles.track, {backgroundColor: theme.iconInactive}, trackStyle]}>
            <Animated.View style={[styles.played, {backgroundColor: theme.iconOnColor}, playedStyle]} />
          </Animated.View>
          <Animated.View style={[styles.thumb, {backgroundColor: theme.iconOnColor}, thumbStyle]} />
          {draggedTo !== undefined && (
            <Animated.View style={[styles.bubble, {backgroundColor: theme.bgInverse}, bubbleStyle]}>
              <CustomText
                text={formatSeconds(draggedTo, progress.get().duration)}
                type={EText.CaptionSemiBold}
                color={theme.textInverse}
              />
            </Animated.View>
          )}
        </View>
      </GestureDetector>
    </SeekSlider>
  );
}

function createStyles() {
  const thumb = horizontalScale(12);
  const touchHeight = verticalScale(24);
  const bubbleHeight = verticalScale(26);
  return StyleSheet.create({
    touchArea: {height: touchHeight, marginTop: verticalScale(10), justifyContent: 'center'},
    track: {height: verticalScale(4), borderRadius: 99, overflow: 'hidden'},
    // Scaled: another width in every frame would lay out the whole screen.
    played: {height: '100%', transformOrigin: 'left'},
    thumb: {
      position: 'absolute',
      left: -thumb / 2,
      width: thumb,
      height: thumb,
      borderRadius: 99,
      pointerEvents: 'none',
    },
    bubble: {
      position: 'absolute',
      left: 0,
      bottom: touchHeight,
      width: horizontalScale(52),
      height: bubbleHeight,
      borderRadius: 99,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
  });
}
