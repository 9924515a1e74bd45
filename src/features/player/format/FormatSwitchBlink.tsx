import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {Easing, useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';

import {useColorTheme} from '#/core/theme/useColorTheme';
import {FORMAT_SWITCH_DIM_MS} from '#/features/playback/landscape/landscapeLock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {PlayerLoader} from '../loading/PlayerLoader';
import {REVEAL_MS, useFormatCurtain} from './useFormatCurtain';

const dimming = {duration: FORMAT_SWITCH_DIM_MS, easing: Easing.out(Easing.quad)};
const revealing = {duration: REVEAL_MS, easing: Easing.inOut(Easing.quad)};

/** A curtain over the player while it takes its other format and the phone turns. */
export function FormatSwitchBlink() {
  const {theme} = useColorTheme();
  const {width, height} = useDimensions();
  const phase = useFormatCurtain();
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.value = phase === 'dimming' ? withTiming(1, dimming) : withTiming(0, revealing);
  }, [phase, opacity]);
  const animatedStyle = useAnimatedStyle(() => ({opacity: opacity.value}));
  if (phase === 'idle') return null;
  // It covers the window however that lies.
  const side = Math.max(width, height);
  return (
    <Animated.View
      testID="player_format_curtain"
      style={[
        styles.curtain,
        {width: side, height: side, backgroundColor: theme.bgPlayerPrimary},
        animatedStyle,
      ]}
    >
      <View style={{width, height}}>
        <PlayerLoader bgColor="transparent" />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({curtain: {position: 'absolute', top: 0, left: 0, zIndex: 300}});
