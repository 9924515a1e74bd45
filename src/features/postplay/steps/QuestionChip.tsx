import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {CARD_BORDER_COLOR} from '../colors';
import {isLowWindow} from '../isLowWindow';

type Props = {
  id: string;
  title: string;
  isSelected: boolean;
  isDimmed: boolean;
  onPress: (id: string) => void;
};

export function QuestionChip({id, title, isSelected, isDimmed, onPress}: Props) {
  const styles = useStyles(createStyles, isLowWindow(useDimensions().height));
  return (
    <PressableScale
      testID={`post_play_chip_${id}`}
      accessibilityLabel={title}
      accessibilityState={{selected: isSelected}}
      focusRingRadius={styles.chip.borderRadius}
      style={[styles.chip, isSelected && styles.selected, isDimmed && styles.dimmed]}
      onPress={() => onPress(id)}
    >
      <CustomText
        text={title}
        type={EText.HeadlineBold}
        color={isSelected ? theme.textOnColor : 'rgba(255, 255, 255, 0.78)'}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
      />
    </PressableScale>
  );
}

const createStyles = (isLow: boolean) =>
  StyleSheet.create({
    chip: {
      width: '100%',
      minHeight: verticalScale(isLow ? 40 : 52),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(16),
      borderWidth: 1.5,
      borderColor: CARD_BORDER_COLOR,
      borderRadius: moderateScale(14),
      backgroundColor: 'rgba(255, 255, 255, 0.12)',
    },
    selected: {
      borderColor: theme.accent,
      backgroundColor: 'rgba(69, 0, 255, 0.6)',
      boxShadow: '0 0 12px 12px rgba(69, 0, 255, 0.35)',
    },
    dimmed: {opacity: 0.45},
  });
