import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import Animated, {interpolateColor, useAnimatedStyle} from 'react-native-reanimated';

import {ForYouGlow} from '#/assets/pictures/ForYouGlow';
import {moderateScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';

import {
  forYouGlowOpacity,
  forYouKnobProgress,
  forYouSpinAngle,
  forYouTrackStage,
  initForYouSwitch,
} from './forYouMotion';

const TRACK_OFF = '#BFC0C7';
const TRACK_GLOWING = '#201584';
const TRACK_ON = '#4500FF';
const GLOW_WIDE_OPACITY = 0.4;

const TRACK = {width: 42, height: 24};
const KNOB = 20;
const KNOB_INSET = (TRACK.height - KNOB) / 2;
/** How far the halos stand out. */
const WIDE = 5;
const TIGHT = WIDE / 2;

type Props = {value: boolean; onPress: () => void; isInViewport: boolean};

export function ExploreForYouSwitch({value, onPress, isInViewport}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  useEffect(() => initForYouSwitch(value), [value]);
  const {knobTravel} = styles;
  const trackStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(
      forYouTrackStage.value,
      [0, 1, 2],
      [TRACK_OFF, TRACK_GLOWING, TRACK_ON],
    ),
  }));
  const knobStyle = useAnimatedStyle(() => ({
    transform: [{translateX: forYouKnobProgress.value * knobTravel}],
  }));
  const wideStyle = useAnimatedStyle(() => ({opacity: forYouGlowOpacity.value * GLOW_WIDE_OPACITY}));
  const tightStyle = useAnimatedStyle(() => ({opacity: forYouGlowOpacity.value}));
  const spinStyle = useAnimatedStyle(() => ({transform: [{rotate: `${forYouSpinAngle.value}deg`}]}));
  const glow = (
    <Animated.View style={spinStyle}>
      <ForYouGlow width={styles.glow.width} />
    </Animated.View>
  );
  return (
    <PressableScale
      testID="explore_for_you_switch"
      accessibilityRole="switch"
      accessibilityLabel={t('forYou')}
      accessibilityState={{checked: value}}
      hitSlop={10}
      focusRingRadius={Number(styles.wide.borderRadius)}
      style={styles.root}
      onPress={onPress}
    >
      {isInViewport && (
        <>
          <Animated.View style={[styles.halo, styles.wide, wideStyle]}>{glow}</Animated.View>
          <Animated.View style={[styles.halo, styles.tight, tightStyle]}>{glow}</Animated.View>
        </>
      )}
      <Animated.View style={[styles.track, trackStyle]}>
        <Animated.View style={[styles.knob, knobStyle]} />
      </Animated.View>
    </PressableScale>
  );
}

function createStyles() {
  const [width, height] = [moderateScale(TRACK.width), moderateScale(TRACK.height)];
  const [wide, tight, knob] = [moderateScale(WIDE), moderateScale(TIGHT), moderateScale(KNOB)];
  const inset = moderateScale(KNOB_INSET);
  const halo = (reach: number) => {
    const edge = wide - reach;
    return {top: edge, bottom: edge, left: edge, right: edge, borderRadius: height / 2 + reach};
  };
  return {
    ...StyleSheet.create({
      root: {width: width + 2 * wide, height: height + 2 * wide, margin: -wide, padding: wide},
      halo: {
        position: 'absolute',
        overflow: 'hidden',
        alignItems: 'center',
        justifyContent: 'center',
        pointerEvents: 'none',
      },
      wide: halo(wide),
      tight: halo(tight),
      track: {width, height, borderRadius: height / 2, overflow: 'hidden'},
      knob: {
        position: 'absolute',
        top: inset,
        left: inset,
        width: knob,
        height: knob,
        borderRadius: knob / 2,
        backgroundColor: theme.iconOnColor,
      },
    }),
    knobTravel: width - knob - 2 * inset,
    glow: {width: Math.ceil(Math.hypot(width + 2 * wide, height + 2 * wide))},
  };
}
