import {type ComponentType} from 'react';
import {StyleSheet} from 'react-native';

import {type IconProps} from '#/assets/icons/createIcon';
import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  Icon: ComponentType<IconProps>;
  label: string;
  /** What holds at the moment. */
  value?: string;
  testID: string;
  onPress: () => void;
};

export function MoreMenuRow({Icon, label, value, testID, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={testID}
      activeScale={1}
      focusRingOffset={-4}
      style={styles.row}
      onPress={onPress}
    >
      <Icon width={24} color={theme.iconPrimary} />
      <CustomText
        text={label}
        type={EText.TextMedium}
        color={theme.textPrimary}
        numberOfLines={1}
        addStyles={styles.label}
      />
      {value !== undefined && (
        <CustomText text={value} type={EText.TextMedium} color={theme.textSecondary} numberOfLines={1} />
      )}
      <RightArrowIcon width={20} color={theme.iconTertiary} />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(spacing.small),
      height: verticalScale(52),
      paddingHorizontal: horizontalScale(spacing.screen),
    },
    label: {flex: 1, marginStart: horizontalScale(spacing.small)},
  });
