import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import {scheduleOnUI} from 'react-native-worklets';

import {PlayIconBanner} from '#/assets/icons/PlayIconBanner';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {GLASS} from '../colors';
import {type FillAnchor, FULL_EDGE, getFillEdge} from './fillEdge';

type Props = {width: number; episodeNumber: number; progress: SharedValue<number>; onPress: () => void};

/** Light runs across it until the series starts by itself; the label turns dark where it has passed. */
export function CardPlayButton({width, episodeNumber, progress, onPress}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, width);
  const anchor = useSharedValue<FillAnchor>({progress: 0, edge: 0, width});
  useEffect(() => {
    scheduleOnUI(() => {
      'worklet';
      const reached = Math.min(Math.max(progress.value, 0), 1);
      const edge = Math.min(getFillEdge(reached, anchor.value), width);
      anchor.set({progress: reached, edge, width});
    });
  }, [anchor, progress, width]);
  useAnimatedReaction(
    () => progress.value,
    (now, before) => {
      if (before !== null && now < before) anchor.set({progress: 0, edge: 0, width: anchor.value.width});
    },
  );
  const filling = useAnimatedStyle(() => ({
    transform: [{translateX: getFillEdge(progress.value, anchor.value)}],
  }));
  const staying = useAnimatedStyle(() => ({
    transform: [{translateX: -getFillEdge(progress.value, anchor.value)}],
  }));
  const text = t('postPlayCardPlayEpisode', {0: episodeNumber});
  const label = (color: string) => (
    <>
      <PlayIconBanner width={styles.icon.width} color={color} />
      <CustomText
        text={text}
        type={EText.Title4BoldSecondary}
        color={color}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        addStyles={styles.text}
      />
    </>
  );
  return (
    <PressableScale
      testID="post_play_card_play"
      accessibilityLabel={text}
      focusRingRadius={styles.button.borderRadius}
      style={styles.button}
      onPress={onPress}
    >
      <View style={styles.label}>{label(theme.textOnColor)}</View>
      <Animated.View style={[styles.fill, filling]} aria-hidden>
        <Animated.View style={[styles.label, styles.covered, staying]}>
          {label(theme.textInverse)}
        </Animated.View>
      </Animated.View>
    </PressableScale>
  );
}

const createStyles = (width: number) =>
  StyleSheet.create({
    button: {
      ...GLASS,
      width,
      height: horizontalScale(48),
      overflow: 'hidden',
      borderRadius: moderateScale(8),
    },
    label: {
      ...StyleSheet.absoluteFill,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: horizontalScale(8),
      paddingHorizontal: horizontalScale(12),
    },
    // Its right edge stands at the button's left until the fill moves.
    fill: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: -2 * FULL_EDGE,
      width: 2 * FULL_EDGE,
      overflow: 'hidden',
      backgroundColor: theme.bgInverse,
    },
    covered: {right: undefined, left: 2 * FULL_EDGE, width: width - 2},
    icon: {width: horizontalScale(16)},
    text: {flexShrink: 1},
  });
