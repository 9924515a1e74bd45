import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {CopyIcon} from '#/assets/icons/CopyIcon';
import {type IconProps} from '#/assets/icons/createIcon';
import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  Icon: (props: IconProps) => ReactNode;
  label: string;
  detail?: string;
  /** Stands out from the others. */
  isMain?: boolean;
  /** It copies instead of leading somewhere. */
  isCopy?: boolean;
  testID: string;
  onPress: () => void;
};

/** One way to the support. */
export function ContactOption({Icon, label, detail, isMain = false, isCopy = false, testID, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const End = isCopy ? CopyIcon : RightArrowIcon;
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={detail ? `${label}: ${detail}` : label}
      focusRingRadius={Number(styles.row.borderRadius)}
      style={[styles.row, {backgroundColor: isMain ? theme.bluePurple400 : theme.alphaPurple}]}
      onPress={onPress}
    >
      <Icon width={22} color={theme.iconOnColor} />
      <View style={styles.texts}>
        <CustomText text={label} type={EText.HeadlineMedium} color={theme.textOnColor} />
        {detail !== undefined && (
          <CustomText
            text={detail}
            type={EText.SubHeadRegular}
            color={isMain ? theme.textWhite80 : theme.textInactiveGray}
          />
        )}
      </View>
      <End width={18} color={isMain ? theme.iconOnColor : theme.iconSecondary} />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(spacing.medium),
      minHeight: verticalScale(52),
      paddingVertical: verticalScale(10),
      paddingHorizontal: horizontalScale(spacing.screen),
      borderRadius: moderateScale(14),
    },
    texts: {flex: 1, gap: 2},
  });
