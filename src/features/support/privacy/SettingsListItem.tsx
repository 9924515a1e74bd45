import {StyleSheet, View} from 'react-native';

import {ProfilePrivacyIcon} from '#/assets/icons/ProfilePrivacyIcon';
import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {label: string; testID: string; onPress: () => void};

export function SettingsListItem({label, testID, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={label}
      focusRingOffset={-4}
      style={styles.row}
      onPress={onPress}
    >
      <View style={[styles.iconBox, {backgroundColor: theme.alphaPurple}]}>
        <ProfilePrivacyIcon width={20} color={theme.iconPrimary} />
      </View>
      <CustomText
        text={label}
        type={EText.HeadlineMedium}
        color={theme.textPrimary}
        addStyles={styles.label}
      />
      <RightArrowIcon width={20} stroke={theme.iconSecondary} />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(spacing.medium),
      minHeight: verticalScale(56),
      paddingHorizontal: horizontalScale(spacing.screen),
    },
    iconBox: {
      alignItems: 'center',
      justifyContent: 'center',
      width: horizontalScale(32),
      height: horizontalScale(32),
      borderRadius: horizontalScale(16),
    },
    label: {flex: 1},
  });
