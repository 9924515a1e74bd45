import {type SharedValue} from 'react-native-reanimated';

import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {CarouselDots} from '#/ui/effects/CarouselDots';

const ACTIVE_WIDTH = 16;
const LOOKS = {
  spotlight: {size: 6, color: 'rgba(255, 255, 255, 0.35)', litColor: '#FFFFFF'},
  banner: {size: 5, color: 'rgba(255, 255, 255, 0.45)', litColor: 'rgba(255, 255, 255, 0.95)'},
};
const SHARE_OF_WIDTH = 0.9;

type Props = {count: number; progress: SharedValue<number>; variant: keyof typeof LOOKS};

/** A dot a slide; that of the slide in view is drawn out. */
export function KelvoranPaginationDots({count, progress, variant}: Props) {
  const {contentWidthWithoutRail: width} = useDimensions();
  if (count < 2) return null;
  const {size, ...look} = LOOKS[variant];
  // Many dots stand closer together.
  const widestGap = (width * SHARE_OF_WIDTH - ACTIVE_WIDTH) / (count - 1) - size;
  const shapes = {distance: [0, 1], width: [ACTIVE_WIDTH, size], height: [size, size], light: [1, 0]};
  return (
    <CarouselDots
      {...look}
      count={count}
      position={progress}
      shapes={shapes}
      gap={Math.min(size, widestGap)}
    />
  );
}
