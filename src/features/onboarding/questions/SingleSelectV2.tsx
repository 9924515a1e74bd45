import {StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';

import {CheckCircleIcon} from '#/assets/icons/CheckCircleIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {OPTION_COLORS} from './optionColors';
import {toSlug} from './picks';

type Props = {
  value: string;
  title: string;
  index: number;
  isSelected: boolean;
  onPress: (value: string) => void;
};

export function SingleSelectV2({value, title, index, isSelected, onPress}: Props) {
  const styles = useStyles(createStyles);
  return (
    <Animated.View entering={FadeIn.delay(index * 50)} style={styles.line}>
      <PressableScale
        testID={`ob_option_${toSlug(value)}`}
        accessibilityLabel={title}
        accessibilityState={{selected: isSelected}}
        focusRingRadius={styles.row.borderRadius}
        style={[styles.row, isSelected ? OPTION_COLORS.selected : OPTION_COLORS.idle]}
        onPress={() => onPress(value)}
      >
        {isSelected ? (
          <CheckCircleIcon width={19} color={theme.iconOnColor} />
        ) : (
          <View style={styles.circle} />
        )}
        <CustomText text={title} type={EText.TextMedium} color={theme.textOnColor} addStyles={styles.title} />
      </PressableScale>
    </Animated.View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    line: {width: '100%'},
    row: {
      minHeight: Math.max(44, verticalScale(50)),
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(10),
      paddingHorizontal: horizontalScale(20),
      borderWidth: 1,
      borderRadius: moderateScale(24),
    },
    // As large as the check mark's.
    circle: {
      width: 15,
      height: 15,
      margin: 2,
      borderWidth: 1.4,
      borderRadius: 8,
      borderColor: theme.iconOverlayTertiary,
    },
    title: {flexShrink: 1},
  });
