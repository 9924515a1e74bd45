import {I18nManager, StyleSheet, View} from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import {getItemPlace} from '#/ui/lists/carouselLayout';

const DIRECTION = I18nManager.getConstants().isRTL ? -1 : 1;

/** A dot's sizes and how much it is lit, by its distance from the position. The first are the largest. */
export type DotShapes = {distance: number[]; width: number[]; height: number[]; light: number[]};
type Dot = Record<'left' | 'width' | 'height' | 'light', number>;

type Props = {
  count: number;
  /** The carousel's, in items. */
  position: SharedValue<number>;
  /** Of the item in the middle, from 0 to 1: its dot is lit by half at first, then to its end. */
  progress?: SharedValue<number>;
  shapes: DotShapes;
  gap: number;
  color: string;
  litColor: string;
};

/** A dot an item, round its parent's middle. They change their sizes and places without a layout. */
export const CarouselDots = (props: Props) => <Row key={props.count} {...props} />;

function Row({count, position, progress, shapes, gap, color, litColor}: Props) {
  const dots = useDerivedValue(() => {
    const row: Dot[] = [];
    let end = 0;
    for (let index = 0; index < count; index++) {
      const distance = Math.abs(getItemPlace(index, position.value, count));
      const at = (values: number[]) => interpolate(distance, shapes.distance, values, Extrapolation.CLAMP);
      const dot = {left: end, width: at(shapes.width), height: at(shapes.height), light: at(shapes.light)};
      row.push(dot);
      end += dot.width + gap;
    }
    return row.map(dot => ({...dot, left: dot.left - (end - gap) / 2}));
  });
  const size = {width: shapes.width[0]!, height: shapes.height[0]!};
  return (
    <View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[styles.middle, {height: size.height}]}
    >
      {Array.from({length: count}, (_, index) => (
        <StretchingDot key={index} {...{index, dots, progress, size, color, litColor}} />
      ))}
    </View>
  );
}

type DotProps = Pick<Props, 'progress' | 'color' | 'litColor'> & {
  index: number;
  dots: SharedValue<Dot[]>;
  size: {width: number; height: number};
};

/** Two pills of full length: what lies in both is a shorter one, round at both ends. */
function StretchingDot({index, dots, progress, size, color, litColor}: DotProps) {
  const frameStyle = useAnimatedStyle(() => {
    const {left, height} = dots.value[index]!;
    const scale = height / size.height;
    return {transform: [{translateX: DIRECTION * (left - ((1 - scale) * size.width) / 2)}, {scale}]};
  });
  const bodyStyle = useAnimatedStyle(() => {
    const {width, height} = dots.value[index]!;
    return {transform: [{translateX: DIRECTION * ((width * size.height) / height - size.width)}]};
  });
  const lightStyle = useAnimatedStyle(() => {
    const {width, light} = dots.value[index]!;
    const lit = Math.min(width, size.width * (progress ? (1 + progress.value) / 2 : 1));
    return {opacity: light, transform: [{translateX: DIRECTION * (lit - size.width)}]};
  });
  const pill = {...size, borderRadius: size.height / 2};
  return (
    <Animated.View style={[styles.frame, pill, frameStyle]}>
      <Animated.View style={[styles.pill, pill, {backgroundColor: color}, bodyStyle]} />
      <Animated.View style={[styles.pill, pill, {backgroundColor: litColor}, lightStyle]} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  middle: {width: 0, pointerEvents: 'none'},
  frame: {position: 'absolute', left: 0, overflow: 'hidden'},
  pill: {position: 'absolute'},
});
