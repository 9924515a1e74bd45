import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {GradientView} from '#/ui/effects/GradientView';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const LIGHT = ['rgba(176, 185, 255, 0.45)', 'rgba(69, 0, 255, 0)'];

type Props = {label: string; isSelected: boolean; onPress: () => void};

export function RangeTab({label, isSelected, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const testID = `episodes_modal_range_tab_${label}`;
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={testID}
      accessibilityState={{selected: isSelected}}
      focusRingRadius={radii.medium}
      style={[
        styles.tab,
        isSelected && {backgroundColor: theme.bgAccent, borderColor: theme.textAccentLightBluePurple},
      ]}
      onPress={onPress}
    >
      {isSelected && <GradientView colors={LIGHT} style={styles.light} />}
      <CustomText
        text={label}
        type={EText.HeadlineMedium}
        color={isSelected ? theme.textOnColor : theme.textInActiveGray240}
      />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    tab: {
      alignItems: 'center',
      justifyContent: 'center',
      minWidth: horizontalScale(64),
      height: verticalScale(40),
      paddingHorizontal: horizontalScale(spacing.small),
      borderWidth: 2,
      borderColor: 'transparent',
      borderRadius: radii.medium,
      overflow: 'hidden',
    },
    light: {...StyleSheet.absoluteFill, opacity: 0.8},
  });
