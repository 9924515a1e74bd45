import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';

import {type PlayerCommands} from '#/features/playback/controls/PlayerControls';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {HoldScrollBlock} from './HoldScrollBlock';
import {SpeedBadge, type SpeedBadgePlace} from './SpeedBadge';

const SIDE_STRIP = 0.3;
const HOLD_SPEED = 2;
/** A finger that holds may wander. One that moves before scrolls the list, which ends the press. */
const HOLD_MAX_DISTANCE = 10_000;
/** In points. What goes further is a swipe, also one that scrolls nothing. */
const TAP_MAX_DISTANCE = 12;

type Props = Pick<PlayerCommands, 'singleTap' | 'doubleTap' | 'holdSpeed'> &
  SpeedBadgePlace & {isPaused: boolean; hideControls: () => void};

/**
 * The touches on an episode's picture: one tap, two taps, and a finger that rests on a side strip for double
 * speed. The list below scrolls on.
 */
export function PlayerGestureContainer({
  isPaused,
  singleTap,
  doubleTap,
  holdSpeed,
  hideControls,
  ...badgePlace
}: Props) {
  const {width} = useDimensions();
  const [isHolding, setIsHolding] = useState(false);

  function startHold(x: number) {
    if (x >= SIDE_STRIP * width && x <= (1 - SIDE_STRIP) * width) return;
    hideControls();
    holdSpeed(HOLD_SPEED);
    setIsHolding(true);
  }
  function endHold() {
    holdSpeed();
    setIsHolding(false);
  }

  const hold = Gesture.LongPress()
    .runOnJS(true)
    .enabled(!isPaused)
    .maxDistance(HOLD_MAX_DISTANCE)
    .onStart(({absoluteX}) => startHold(absoluteX))
    .onFinalize(endHold);
  const twoTaps = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .maxDelay(250)
    .maxDistance(TAP_MAX_DISTANCE)
    .onEnd((_, isDone) => isDone && doubleTap());
  const oneTap = Gesture.Tap()
    .runOnJS(true)
    .maxDistance(TAP_MAX_DISTANCE)
    .onEnd((_, isDone) => isDone && singleTap());

  return (
    <>
      <GestureDetector
        gesture={Gesture.Simultaneous(hold, Gesture.Exclusive(twoTaps, oneTap))}
        touchAction="pan-y"
      >
        <View style={styles.area} testID="player_gesture_area">
          <HoldScrollBlock isHolding={isHolding} />
        </View>
      </GestureDetector>
      {isHolding && <SpeedBadge {...badgePlace} />}
    </>
  );
}

const styles = StyleSheet.create({area: StyleSheet.absoluteFill});
