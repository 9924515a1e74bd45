import {StyleSheet} from 'react-native';

import {CheckThinIcon} from '#/assets/icons/CheckThinIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {title: string; isSelected: boolean; testID: string; onPress: () => void};

export function OptionRow({title, isSelected, testID, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={testID}
      accessibilityState={{selected: isSelected}}
      activeScale={1}
      focusRingOffset={-4}
      style={[styles.row, isSelected && styles.selected]}
      onPress={onPress}
    >
      <CustomText text={title} type={EText.TextMedium} color={theme.textPrimary} numberOfLines={1} />
      {isSelected && <CheckThinIcon width={16} color={theme.iconPrimary} />}
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: verticalScale(52),
      paddingHorizontal: horizontalScale(spacing.screen),
    },
    selected: {backgroundColor: 'rgba(73, 75, 87, 0.6)'},
  });
