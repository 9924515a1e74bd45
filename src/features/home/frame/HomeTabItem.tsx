import {type LayoutChangeEvent, StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  label: string;
  isFocused: boolean;
  testID?: string;
  onPress: () => void;
  /** The keyboard has come to it. */
  onFocus: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

const INACTIVE = '#9E9FA3';

export function HomeTabItem({label, isFocused, testID, onPress, onFocus, onLayout}: Props) {
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      accessibilityRole="tab"
      accessibilityLabel={label}
      accessibilityState={{selected: isFocused}}
      testID={testID}
      hitSlop={10}
      focusRingRadius={horizontalScale(8)}
      onPress={onPress}
      onFocus={onFocus}
      onLayout={onLayout}
      style={styles.item}
    >
      <CustomText
        text={label}
        type={EText.SubHeadBold}
        color={isFocused ? theme.textOnColor : INACTIVE}
        addStyles={styles.label}
      />
      <Animated.View style={[styles.indicator, {opacity: isFocused ? 1 : 0}]} />
    </PressableScale>
  );
}

const createStyles = () => ({
  ...StyleSheet.create({
    item: {alignItems: 'center', paddingBottom: horizontalScale(6)},
    label: {textTransform: 'uppercase', textAlign: 'center'},
  }),
  indicator: {
    position: 'absolute',
    bottom: 0,
    width: '77%',
    height: 2,
    borderRadius: 2,
    backgroundColor: theme.textOnColor,
    transitionProperty: 'opacity',
    transitionDuration: 200,
  } as const,
});
