import {type SharedValue} from 'react-native-reanimated';

import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {CarouselDots, type DotShapes} from '#/ui/effects/CarouselDots';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  count: number;
  /** The carousel's, in items. */
  position: SharedValue<number>;
  /** Of the active item, from 0 to 1. */
  progress: SharedValue<number>;
};

/** The square hero's: the farther from the active one, the smaller. */
export const PaginationPills = (props: Props) => (
  <CarouselDots
    {...props}
    shapes={useStyles(getShapes)}
    gap={6}
    color={theme.textWhite40}
    litColor={theme.textOnColor}
  />
);

function getShapes(): DotShapes {
  const height = verticalScale(8);
  return {
    distance: [0, 0.5, 2, 2.5, 4, 4.5],
    width: [16, 8, 8, 6, 6, 4],
    height: [height, height, height, 6, 6, 4],
    light: [1, 0, 0, 0, 0, 0],
  };
}
