import {StyleSheet} from 'react-native';

import {ThinnerPlusIcon} from '#/assets/icons/ThinnerPlusIcon';
import {horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

const GROUND = ['rgba(238, 51, 232, 0.3)', 'rgba(22, 4, 141, 0.3)'];
const TOP_LEFT = {x: 0, y: 0};
const BOTTOM_RIGHT = {x: 1, y: 1};

/** Leads to where series can be found. */
export function AddCard({onPress}: {onPress: () => void}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const size = horizontalScale(26);
  return (
    <PressableScale
      testID="my_list_add_card"
      accessibilityLabel="my_list_add_card"
      focusRingRadius={styles.box.borderRadius}
      focusRingOffset={0}
      onPress={onPress}
    >
      <GradientView colors={GROUND} start={TOP_LEFT} end={BOTTOM_RIGHT} style={styles.box}>
        <ThinnerPlusIcon width={size} height={size} color={theme.iconPrimary} />
      </GradientView>
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    box: {
      width: '100%',
      aspectRatio: 2 / 3,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderRadius: moderateScale(4),
      borderColor: 'rgba(255, 255, 255, 0.2)',
    },
  });
