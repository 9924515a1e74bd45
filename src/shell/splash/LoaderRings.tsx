import {useId} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {Circle, Defs, LinearGradient, Stop, Svg} from 'react-native-svg';

/** Two arcs of light that turn against each other. */
export const LoaderRings = ({size = 40}: {size?: number}) => (
  <View style={[styles.box, {width: size, height: size}]}>
    <Ring size={size * 0.9} arc={0.7} color="#FFFFFF" turn="360deg" />
    <Ring size={size * 0.7} arc={0.45} color="#FF7DBB" turn="-360deg" />
  </View>
);

type RingProps = {
  size: number;
  /** The part of the circle that is drawn. */
  arc: number;
  color: string;
  turn: string;
};

function Ring({size, arc, color, turn}: RingProps) {
  const id = useId();
  const radius = size / 2 - 1.25;
  const length = 2 * Math.PI * radius;
  return (
    <Animated.View style={[styles.ring, createTurn(turn)]}>
      <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} fill="none">
        <Defs>
          <LinearGradient id={id}>
            <Stop stopColor={color} />
            <Stop offset={1} stopColor={color} stopOpacity={0.05} />
          </LinearGradient>
        </Defs>
        <Circle
          cx={size / 2}
          cy={size / 2}
          r={radius}
          stroke={`url(#${id})`}
          strokeWidth={2.5}
          strokeLinecap="round"
          strokeDasharray={[length * arc, length]}
        />
      </Svg>
    </Animated.View>
  );
}

const createTurn = (rotate: string) => ({
  animationName: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate}]}},
  animationDuration: 1500,
  animationTimingFunction: 'linear' as const,
  animationIterationCount: 'infinite' as const,
});

const styles = StyleSheet.create({
  box: {alignItems: 'center', justifyContent: 'center'},
  ring: {position: 'absolute'},
});
