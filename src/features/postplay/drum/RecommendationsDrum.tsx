import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {moderateScale} from '#/core/scaling/scaling';
import {PosterImage} from '#/ui/media/PosterImage';
import {durations} from '#/ui/motion/motion';
import {evenWhenReduced} from '#/ui/motion/springs';
import {useStyles} from '#/ui/styles/useStyles';

import {CARD_BORDER_COLOR} from '../colors';
import {getRestingSlot, keepNear} from './drumMath';

const STEP_RATIO = 25 / 29;
const SIDE_SCALE = 113 / 145;
const SIDE_OPACITY = 0.45;
const SWIPE_STARTS_AT = 10;

type Props = {
  coverUrls: readonly string[];
  slotsCount: number;
  /** The slot in the middle. */
  position: SharedValue<number>;
  width: number;
  cardWidth: number;
  cardHeight: number;
  /** The viewer may drag and tap it. */
  isInteractive: boolean;
  onDragStart: () => void;
  onSettle: (slot: number) => void;
  onCardPress: (slot: number) => void;
};

/** A reel of posters. The one in the middle is the largest. */
export function RecommendationsDrum({position, width, isInteractive, ...drum}: Props) {
  const {coverUrls, slotsCount, cardWidth, cardHeight, onDragStart, onSettle, onCardPress} = drum;
  const step = cardWidth * STEP_RATIO;
  const dragStart = useSharedValue(0);
  const pan = Gesture.Pan()
    .enabled(isInteractive && coverUrls.length > 1)
    .activeOffsetX([-SWIPE_STARTS_AT, SWIPE_STARTS_AT])
    .failOffsetY([-SWIPE_STARTS_AT, SWIPE_STARTS_AT])
    .onStart(() => {
      cancelAnimation(position);
      dragStart.set(position.value);
      scheduleOnRN(onDragStart);
    })
    .onUpdate(({translationX}) => {
      position.set(keepNear(dragStart.value - translationX / step, dragStart.value));
    })
    .onEnd(({velocityX}) => {
      const slot = getRestingSlot(position.value, dragStart.value, velocityX / step);
      const timing = {duration: durations.standard, easing: Easing.out(Easing.cubic), ...evenWhenReduced};
      position.set(withTiming(slot, timing, isFinished => isFinished && scheduleOnRN(onSettle, slot)));
    });
  const tap = Gesture.Tap()
    .enabled(isInteractive)
    .onEnd(({x}) => {
      const offset = x - width / 2;
      const isMiddle = Math.abs(offset) <= cardWidth / 2;
      const shift = isMiddle ? 0 : Math.sign(offset) * Math.max(1, Math.round(Math.abs(offset) / step));
      scheduleOnRN(onCardPress, Math.round(position.value) + shift);
    });
  const moving = useAnimatedStyle(() => ({transform: [{translateX: width / 2 - position.value * step}]}));
  return (
    <GestureDetector gesture={Gesture.Exclusive(pan, tap)} touchAction="pan-y">
      <View style={[styles.drum, {width, height: cardHeight}]}>
        <Animated.View style={[styles.reel, moving]}>
          {Array.from({length: slotsCount}, (_, slot) => (
            <DrumCard
              key={slot}
              uri={coverUrls[slot % coverUrls.length]}
              slot={slot}
              slotsCount={slotsCount}
              position={position}
              left={slot * step - cardWidth / 2}
              width={cardWidth}
              height={cardHeight}
            />
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

type CardProps = Pick<Props, 'slotsCount' | 'position'> & {
  uri?: string;
  slot: number;
  left: number;
  width: number;
  height: number;
};

function DrumCard({uri, slot, slotsCount, position, left, width, height}: CardProps) {
  const card = useStyles(createCardStyle, width, height);
  const placed = useAnimatedStyle(() => {
    const distance = Math.min(Math.abs(slot - position.value), 1);
    return {
      opacity: 1 + (SIDE_OPACITY - 1) * distance,
      zIndex: slotsCount - Math.abs(slot - Math.round(position.value)),
      transform: [{scale: 1 + (SIDE_SCALE - 1) * distance}],
    };
  });
  return (
    <Animated.View style={[styles.card, {left}, placed]}>
      <PosterImage uri={uri} style={card} />
    </Animated.View>
  );
}

const createCardStyle = (width: number, height: number) => ({
  width,
  height,
  borderWidth: 1,
  borderColor: CARD_BORDER_COLOR,
  borderRadius: moderateScale(16),
  backgroundColor: 'rgba(255, 255, 255, 0.08)',
});

const styles = StyleSheet.create({
  drum: {overflow: 'hidden'},
  reel: {position: 'absolute', top: 0, left: 0},
  card: {position: 'absolute', top: 0},
});
