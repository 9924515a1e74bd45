import {type ColorValue, StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useHomeLook} from '../frame/useHomeLook';

type Props = {
  tags: readonly string[];
  squareMode: boolean;
  isCentered: boolean;
  secondTagColor?: ColorValue;
};

/** The first two tags under an item's title. */
export function CarouselItemTags({tags, squareMode, isCentered, secondTagColor}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, squareMode, useHomeLook().isRefresh);
  const [first, second] = tags;
  if (!first) return null;
  const type = squareMode ? EText.Caption2Medium : EText.SubHeadMedium;
  return (
    <View style={[styles.row, isCentered && styles.centered]}>
      <CustomText text={first} type={type} color={theme.textSecondary} />
      {second && (
        <View style={styles.second}>
          <View style={[styles.dot, {backgroundColor: theme.textSecondary}]} />
          <CustomText text={second} type={type} color={secondTagColor ?? theme.textSecondary} />
        </View>
      )}
    </View>
  );
}

function createStyles(squareMode: boolean, isRefresh: boolean) {
  const dotSize = squareMode ? 3 : isRefresh ? horizontalScale(3) : 4;
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      height: fontSize(20),
      marginTop: verticalScale(isRefresh ? 4 : 2),
      overflow: 'hidden',
    },
    centered: {justifyContent: 'center', marginHorizontal: horizontalScale(10)},
    // A tag that finds no room takes its dot along.
    second: {flexDirection: 'row', alignItems: 'center'},
    dot: {
      width: dotSize,
      height: dotSize,
      borderRadius: dotSize / 2,
      marginHorizontal: horizontalScale(squareMode ? 4 : 8),
    },
  });
}
