import {StyleSheet, View} from 'react-native';

import {CheckIcon} from '#/assets/icons/CheckIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {label: string; isChosen: boolean; testID: string; onPress: () => void};

export function ReportReason({label, isChosen, testID, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const fill = isChosen && {borderColor: theme.bluePurple400, backgroundColor: theme.bluePurple400};
  return (
    <PressableScale
      testID={testID}
      accessibilityRole="radio"
      accessibilityLabel={label}
      accessibilityState={{checked: isChosen}}
      activeScale={1}
      focusRingOffset={-4}
      style={styles.row}
      onPress={onPress}
    >
      <CustomText
        text={label}
        type={EText.HeadlineMedium}
        color={theme.textPrimary}
        addStyles={styles.label}
      />
      <View style={[styles.mark, {borderColor: theme.iconTertiary}, fill]}>
        {isChosen && <CheckIcon width={14} color={theme.iconOnColor} />}
      </View>
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(spacing.medium),
      minHeight: verticalScale(46),
      paddingHorizontal: horizontalScale(spacing.screen),
    },
    label: {flex: 1},
    mark: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 22,
      height: 22,
      borderWidth: 1.5,
      borderRadius: 11,
    },
  });
