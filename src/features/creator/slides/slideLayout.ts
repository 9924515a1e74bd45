import {I18nManager} from 'react-native';
import {Extrapolation, interpolate} from 'react-native-reanimated';

const PLACES = [0, 1, 2, 3];
const DIRECTION = I18nManager.getConstants().isRTL ? -1 : 1;

/** Of the slide in the middle, and of the three that follow on either side. */
export type SlideLook = {
  /** How far from the middle. */
  shifts: readonly number[];
  scales: readonly number[];
  opacities: readonly number[];
};

type Layout = SlideLook & {
  /** Of the whole carousel. */
  width: number;
  /** How far a finger goes from one slide to the next. */
  step: number;
  count: number;
};

/** Lays the slides out around the middle, the nearest on top. */
export function slideLayout({width, step, count, shifts, scales, opacities}: Layout) {
  // Where a ring of few slides jumps from one end to the other, nobody may see it.
  const jumpsAt = count / 2;
  const middle = (width - step) / 2;
  return (place: number) => {
    'worklet';
    const distance = Math.abs(place);
    const along = (values: readonly number[]) => interpolate(distance, PLACES, values, Extrapolation.CLAMP);
    const isSeen =
      count > 1 ? interpolate(distance, [jumpsAt - 0.5, jumpsAt], [1, 0], Extrapolation.CLAMP) : 1;
    return {
      transform: [
        {translateX: DIRECTION * (middle + Math.sign(place) * along(shifts))},
        {scale: along(scales)},
      ],
      opacity: along(opacities) * isSeen,
      zIndex: Math.round(interpolate(distance, [0, 2], [100, 0], Extrapolation.CLAMP)),
    };
  };
}
