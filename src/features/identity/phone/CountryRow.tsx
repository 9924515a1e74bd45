import {PixelRatio, StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type CountryEntry, getCountryKey} from './countries';
import {LARGE_SCREEN_TOUCH_TARGET} from './phoneStyles';

type Props = {
  entry: CountryEntry;
  isSelected: boolean;
  height: number;
  onPress: (entry: CountryEntry) => void;
};

export function getCountryRowHeight(isLargeScreen: boolean) {
  const height = PixelRatio.roundToNearestPixel(verticalScale(46));
  return isLargeScreen ? Math.max(height, LARGE_SCREEN_TOUCH_TARGET) : height;
}

export function CountryRow({entry, isSelected, height, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID={`country_row_${getCountryKey(entry)}`}
      accessibilityLabel={`${entry.name} ${entry.dialDisplay}`}
      accessibilityState={{selected: isSelected}}
      focusRingOffset={-2}
      style={[styles.row, {height}, isSelected && {backgroundColor: theme.bgAccentSecondary}]}
      onPress={() => onPress(entry)}
    >
      <CustomText text={entry.flag} type={EText.Title2Bold} color={theme.textPrimary} />
      <CustomText
        text={entry.name}
        type={EText.HeadlineRegular}
        color={theme.textPrimary}
        numberOfLines={1}
        ellipsizeMode="tail"
        addStyles={styles.name}
      />
      <CustomText text={entry.dialDisplay} type={EText.HeadlineBold} color={theme.textPrimary} />
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(12),
      paddingHorizontal: horizontalScale(12),
      borderRadius: 8,
    },
    name: {flex: 1},
  });
