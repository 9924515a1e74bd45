import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {CheckIcon} from '#/assets/icons/CheckIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {ViewWithInnerBorder} from '#/ui/effects/ViewWithInnerBorder';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  label: string;
  selected: boolean;
  testID: string;
  /** One answer of several, or one that leaves the others as they are. */
  role?: 'radio' | 'checkbox';
  onPress: () => void;
};

/** One answer to choose from a column of them. */
export function ReasonRow({label, selected, testID, role = 'checkbox', onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const [isFocused, setIsFocused] = useState(false);
  const isHighlighted = selected || isFocused;
  return (
    <PressableScale
      testID={testID}
      accessibilityRole={role}
      accessibilityLabel={label}
      accessibilityState={{checked: selected}}
      focusRingRadius={moderateScale(24)}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onPress={onPress}
    >
      <ViewWithInnerBorder
        borderColor={isHighlighted ? theme.borderWhite40 : theme.borderMainTertiary}
        borderRadius={Number(styles.row.borderRadius)}
        style={[styles.row, isHighlighted && {backgroundColor: theme.bluePurple400}]}
      >
        <View style={[styles.circle, {borderColor: theme.textOnColor}]}>
          {selected && <CheckIcon width={12} color={theme.iconOnColor} />}
        </View>
        <CustomText
          text={label}
          type={selected ? EText.SubHeadMedium : EText.SubHeadRegular}
          color={isHighlighted ? theme.textOnColor : theme.textSecondary}
          addStyles={styles.label}
        />
      </ViewWithInnerBorder>
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(8),
      paddingVertical: verticalScale(15),
      paddingHorizontal: horizontalScale(20),
      borderRadius: moderateScale(24),
      backgroundColor: 'rgba(88, 88, 147, 0.6)',
    },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 18,
      height: 18,
      borderWidth: 1.5,
      borderRadius: 9,
    },
    label: {flex: 1},
  });
