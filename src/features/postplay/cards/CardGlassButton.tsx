import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {horizontalScale} from '#/core/scaling/scaling';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';

import {GLASS} from '../colors';

const TOUCH_SIZE = 48;

type Props = {
  testID: string;
  accessibilityLabel: string;
  /** In design units. */
  size: number;
  onPress: () => void;
  children: ReactNode;
};

export function CardGlassButton({size, children, ...pressable}: Props) {
  const styles = useStyles(createStyles, size);
  const {width} = styles.button;
  return (
    <PressableScale
      {...pressable}
      hitSlop={Math.max(0, (TOUCH_SIZE - width) / 2)}
      focusRingRadius={width / 2}
      style={styles.button}
    >
      {children}
    </PressableScale>
  );
}

const createStyles = (size: number) => {
  const width = horizontalScale(size);
  return StyleSheet.create({
    button: {
      ...GLASS,
      width,
      height: width,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: width / 2,
    },
  });
};
