/*
 * Draws waves of sparkles around a zero-sized anchor and gives them one shared switch, which is on
 * just while loops may run and the screen has focus.
 */
import {useIsFocused} from '@react-navigation/native';
import {useState} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {useLoopsRun} from '#/ui/motion/useLoopsRun';

import {GoldDustWave} from './GoldDustWave';
import {createGoldDustWaves} from './goldDustWaves';

/** Sparkles that rise around a point, which `style` places. They rest while their screen is covered. */
export function GoldDust({scale, style}: {scale: number; style?: StyleProp<ViewStyle>}) {
  // The initializer runs once per mount, so rerenders keep the sparkles where they are, and a
  // later `scale` doesn't move them.
  const [waves] = useState(() => createGoldDustWaves(scale));
  const isFocused = useIsFocused();
  const isMoving = useLoopsRun() && isFocused;
  return (
    <View style={[styles.emitter, style]}>
      {waves.map(wave => (
        <GoldDustWave key={wave.id} wave={wave} isMoving={isMoving} />
      ))}
    </View>
  );
}

/**
 * With no size the anchor is a point, on which each wave centres itself.
 */
const styles = StyleSheet.create({
  emitter: {position: 'absolute', width: 0, height: 0, pointerEvents: 'none'},
});
