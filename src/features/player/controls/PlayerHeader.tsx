import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {LeftArrowIcon} from '#/assets/icons/LeftArrowIcon';
import {deviceHeight, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {usePlayerControlsReveal} from '#/features/playback/presentation/usePlayerControlsReveal';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {iconShadow} from './iconShadow';

type Props = {visible: boolean; onBack: () => void};

const SHADE = [0.8, 0.6, 0.4, 0.2, 0.05, 0].map(opacity => `rgba(0, 0, 0, ${opacity})`);

/** The band at the top, with the way out. */
export function PlayerHeader({visible, onBack}: Props) {
  const {theme} = useColorTheme();
  const insets = useSafeAreaInsets();
  const styles = useStyles(createStyles, insets);
  const {shouldRender, pointerEvents, animatedStyle, onLayout} = usePlayerControlsReveal(visible);
  if (!shouldRender) return null;
  return (
    <Animated.View pointerEvents={pointerEvents} style={[styles.band, animatedStyle]} onLayout={onLayout}>
      <GradientView colors={SHADE} style={styles.shade} />
      <View style={styles.row}>
        <PressableScale
          testID="player_back_btn"
          accessibilityLabel="player_back_btn"
          hitSlop={15}
          style={[styles.back, iconShadow]}
          onPress={onBack}
        >
          <LeftArrowIcon width={styles.icon.width} color={theme.iconOnColor} />
        </PressableScale>
      </View>
    </Animated.View>
  );
}

const createStyles = ({top, left}: EdgeInsets) =>
  StyleSheet.create({
    band: {position: 'absolute', top: 0, left: 0, right: 0, bottom: 0.82 * deviceHeight},
    shade: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      height: 0.3 * deviceHeight,
      pointerEvents: 'none',
    },
    row: {flexDirection: 'row', justifyContent: 'space-between', pointerEvents: 'box-none'},
    back: {
      marginTop: top + verticalScale(6),
      marginLeft: left + horizontalScale(14),
      borderRadius: 99,
    },
    icon: {width: horizontalScale(24)},
  });
