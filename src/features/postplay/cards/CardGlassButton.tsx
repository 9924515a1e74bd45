import {type ReactNode} from 'react';

import {PressableScale, type PressableScaleProps} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';

import {getGlassDisc} from '../getGlassDisc';

const TOUCH_SIZE = 48;

type Props = Pick<PressableScaleProps, 'accessibilityLabel' | 'accessibilityState' | 'testID'> & {
  /** In design units. */
  size: number;
  onPress: () => void;
  children: ReactNode;
};

export function CardGlassButton({size, ...pressable}: Props) {
  const disc = useStyles(getGlassDisc, size);
  return (
    <PressableScale
      {...pressable}
      hitSlop={Math.max(0, (TOUCH_SIZE - disc.width) / 2)}
      focusRingRadius={disc.borderRadius}
      style={disc}
    />
  );
}
