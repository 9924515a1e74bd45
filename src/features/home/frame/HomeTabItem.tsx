/*
 * Draws one sub-tab label with a mark below it that fades in while the label is focused. It holds
 * no state: HomeTabBar decides which label is lit, and gets the routeKey back with each press,
 * focus and layout event, so it knows which label is meant. The bar needs the layouts to scroll a
 * label to its middle.
 */
import {memo} from 'react';
import {type LayoutChangeEvent, StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  routeKey: string;
  label: string;
  isFocused: boolean;
  testID?: string;
  /**
   * Takes the key as an argument, so one function can serve all labels. The memo compares props by
   * identity: a callback made anew by the bar draws every label again.
   */
  onPress: (routeKey: string) => void;
  /** The keyboard has come to it. */
  onFocus: (routeKey: string) => void;
  onLayout: (routeKey: string, event: LayoutChangeEvent) => void;
};

const INACTIVE = '#9E9FA3';

/** Remembered: the navigator draws its bar several times before Home is there. */
export const HomeTabItem = memo(function HomeTabItem(props: Props) {
  const {routeKey, label, isFocused, testID, onPress, onFocus, onLayout} = props;
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      accessibilityRole="tab"
      accessibilityLabel={label}
      accessibilityState={{selected: isFocused}}
      testID={testID}
      hitSlop={10}
      focusRingRadius={horizontalScale(8)}
      onPress={() => onPress(routeKey)}
      onFocus={() => onFocus(routeKey)}
      onLayout={event => onLayout(routeKey, event)}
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
});

/**
 * The transition properties are Reanimated's, so the indicator needs an Animated.View. It stays
 * mounted at opacity 0, otherwise there would be nothing to fade over the 200 ms.
 */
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
