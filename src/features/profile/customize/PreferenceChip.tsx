/*
 * Draws one preference as a pill that acts as a checkbox. It holds no state: the parent says
 * whether it is chosen and changes that on a press.
 */
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {title: string; isChosen: boolean; testID: string; onPress: () => void};

export function PreferenceChip({title, isChosen, testID, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  // Both looks set a border colour and the border is 1 wide in both, so a chip keeps its size when
  // toggled and its neighbours don't move. The filled look goes with inverse text.
  const look = isChosen
    ? {borderColor: theme.bgWhite, backgroundColor: theme.bgWhite}
    : {borderColor: theme.textWhite30};
  // The touch area reaches 5 beyond the top and bottom. Rows of chips in the sheet are 10 apart,
  // so the areas of two rows meet without overlapping.
  return (
    <PressableScale
      testID={isChosen ? `${testID}_selected` : testID}
      accessibilityRole="checkbox"
      accessibilityLabel={title}
      accessibilityState={{checked: isChosen}}
      hitSlop={{top: 5, bottom: 5}}
      focusRingRadius={styles.chip.borderRadius}
      style={[styles.chip, look]}
      onPress={onPress}
    >
      <CustomText
        text={title}
        type={EText.SubHeadMedium}
        color={isChosen ? theme.textInverse : theme.textPrimary}
        numberOfLines={1}
      />
    </PressableScale>
  );
}

const createStyles = () => {
  // Follows the font scale, so larger text still fits. Half of it as radius gives round ends: 17
  // for a height of 34.
  const height = fontSize(34);
  return StyleSheet.create({
    chip: {
      justifyContent: 'center',
      height,
      paddingHorizontal: horizontalScale(14),
      borderWidth: 1,
      borderRadius: height / 2,
    },
  });
};
