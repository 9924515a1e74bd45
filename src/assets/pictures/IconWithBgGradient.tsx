/*
 * Centres one picture over a larger one in a box of fixed size. The background is positioned
 * absolutely, so it takes no part in the layout, and its overhang is split evenly between opposite
 * sides.
 */
import {type ComponentType} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

export type Picture = ComponentType<{width: number; height: number}>;

/**
 * With width 100 and the default scale of 0.35 the background is 135 wide and starts at left
 * -17.5, so 17.5 shows on either side.
 */
type Props = {
  bgIcon: Picture;
  icon: Picture;
  width: number;
  height: number;
  iconWidth: number;
  iconHeight: number;
  /** By how much the background is larger than the whole, around its centre. */
  gradientScale?: number;
  additionalContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the computed top and left, so it can override them and move the background off
   * centre.
   */
  addBgIconStyles?: StyleProp<ViewStyle>;
  addIconStyles?: StyleProp<ViewStyle>;
};

/** A picture before a larger one that shines past its edges. */
export const IconWithBgGradient = ({
  bgIcon: Background,
  icon: Icon,
  width,
  height,
  iconWidth,
  iconHeight,
  gradientScale = 0.35,
  additionalContainerStyle,
  addBgIconStyles,
  addIconStyles,
}: Props) => (
  <View style={[styles.centre, {width, height}, additionalContainerStyle]}>
    <View
      style={[
        styles.background,
        {top: (-height * gradientScale) / 2, left: (-width * gradientScale) / 2},
        addBgIconStyles,
      ]}
    >
      <Background width={width * (1 + gradientScale)} height={height * (1 + gradientScale)} />
    </View>
    <View style={addIconStyles}>
      <Icon width={iconWidth} height={iconHeight} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  centre: {alignItems: 'center', justifyContent: 'center'},
  background: {position: 'absolute'},
});
