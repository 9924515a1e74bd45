import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {type EPostPlayReaction} from '#/core/records/PostPlayAnswers';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CARD_BORDER_COLOR} from '../colors';
import {ReactionBurst} from './ReactionBurst';
import {type ReactionLook} from './reactions';

const CONFIRMATION_MS = 500;
const DISC = 68;
const ICON = 34;

type Props = {
  look: ReactionLook;
  isSelected: boolean;
  /** Another one was chosen. */
  isDimmed: boolean;
  disabled: boolean;
  onPress: (reaction: EPostPlayReaction) => void;
};

/** What was chosen fills itself while the others fade. */
export function ReactionButton({look, isSelected, isDimmed, disabled, onPress}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {reaction, label, Icon, FilledIcon} = look;
  const size = styles.icon.width;
  const phase = useSharedValue(0);
  const isSettling = isSelected || isDimmed;
  useEffect(() => {
    phase.set(isSettling ? withTiming(2, {duration: CONFIRMATION_MS, easing: Easing.out(Easing.quad)}) : 0);
  }, [isSettling, phase]);

  const disc = usePhases(phase, isDimmed ? [1, 0.7, 0.16] : [1, 1, 1]);
  const text = usePhases(phase, isDimmed ? [0.8, 0.56, 0.128] : [0.8, 0.8, 1]);
  const outline = usePhases(phase, isSelected ? [1, 1, 0] : [1, 1, 1]);
  const filled = usePhases(phase, isSelected ? [0, 0, 1] : [0, 0, 0]);
  const fill = useAnimatedStyle(() => ({
    opacity: isSelected ? interpolate(phase.value, [0, 1, 2], [0, 1, 1]) : 0,
    transform: [{scale: interpolate(phase.value, [0, 1, 2], [2 / 17, 11 / 17, 1])}],
  }));
  return (
    <PressableScale
      testID={`post_play_reaction_${reaction}`}
      accessibilityLabel={t(label)}
      accessibilityState={{selected: isSelected, disabled}}
      disabled={disabled}
      focusRingRadius={styles.disc.borderRadius}
      style={styles.button}
      onPress={() => onPress(reaction)}
    >
      <Animated.View style={[styles.disc, disc]}>
        <Animated.View style={[styles.layer, styles.glass, outline]} />
        <Animated.View style={[styles.layer, styles.fill, fill]} />
        <Animated.View style={outline}>
          <Icon width={size} color={theme.textOnColor} />
        </Animated.View>
        <Animated.View style={[styles.layer, filled]}>
          <FilledIcon width={size} color={theme.textOnColor} />
        </Animated.View>
      </Animated.View>
      {isSelected && (
        <View style={styles.burst}>
          <ReactionBurst phase={phase} />
        </View>
      )}
      <Animated.View style={text}>
        <CustomText
          text={t(label)}
          type={EText.CaptionBold}
          color={theme.textOnColor}
          numberOfLines={2}
          addStyles={styles.label}
        />
      </Animated.View>
    </PressableScale>
  );
}

function usePhases(phase: SharedValue<number>, opacities: number[]) {
  return useAnimatedStyle(() => ({opacity: interpolate(phase.value, [0, 1, 2], opacities)}));
}

function createStyles() {
  const disc = horizontalScale(DISC);
  return StyleSheet.create({
    button: {width: horizontalScale(96), alignItems: 'center', gap: verticalScale(10)},
    disc: {width: disc, height: disc, alignItems: 'center', justifyContent: 'center', borderRadius: disc / 2},
    layer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: disc / 2,
    },
    glass: {borderWidth: 1, borderColor: CARD_BORDER_COLOR, backgroundColor: 'rgba(255, 255, 255, 0.1)'},
    fill: {backgroundColor: theme.accent},
    icon: {width: horizontalScale(ICON)},
    burst: {position: 'absolute', top: disc / 2, left: horizontalScale(96) / 2},
    label: {textAlign: 'center'},
  });
}
