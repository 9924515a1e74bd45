import {StyleSheet, View} from 'react-native';

import {CheckWithRadialBg} from '#/assets/pictures/CheckWithRadialBg';
import {moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';

export function StepDot({isActive, isCompleted}: {isActive: boolean; isCompleted: boolean}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  if (isCompleted)
    return (
      <View style={[styles.ring, styles.done]}>
        <CheckWithRadialBg width={styles.picture.width} />
      </View>
    );
  return (
    <View style={[styles.ring, {borderColor: isActive ? '#2E00A8' : theme.bgWhite}]}>
      {isActive && <View style={styles.dot} />}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    ring: {
      width: moderateScale(24),
      height: moderateScale(24),
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: moderateScale(12),
    },
    done: {borderWidth: 0},
    // Its glow reaches beyond the ring's place.
    picture: {width: moderateScale(38)},
    dot: {
      width: verticalScale(8),
      height: verticalScale(8),
      borderRadius: verticalScale(4),
      backgroundColor: '#4101EF',
    },
  });
