import {StyleSheet} from 'react-native';

import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo, type ScreenSize} from '#/ui/dimensions/DimensionsInfo';
import {useStyles} from '#/ui/styles/useStyles';

const COLUMNS: Record<ScreenSize, number> = {compact: 3, medium: 5, expanded: 9, large: 9};
const COVER_HEIGHT_TO_WIDTH = 161 / 106;

function createPaletteStyles({contentScreenSize, contentWidthWithoutRail}: DimensionsInfo) {
  const columns = COLUMNS[contentScreenSize];
  const padding = horizontalScale(16);
  const gap = horizontalScale(12.5);
  const width = (contentWidthWithoutRail - 2 * padding - (columns - 1) * gap) / columns;
  return StyleSheet.create({
    grid: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      columnGap: gap,
      rowGap: verticalScale(12),
      paddingHorizontal: padding,
      paddingBottom: verticalScale(8),
    },
    cell: {
      // Rounded down: a line must never be too wide by a fraction.
      width: Math.floor(width * 100) / 100,
    },
    cover: {height: width * COVER_HEIGHT_TO_WIDTH, borderRadius: moderateScale(8), overflow: 'hidden'},
    picture: {width: '100%', height: '100%'},
    title: {minHeight: verticalScale(28), marginTop: verticalScale(4)},
  });
}

/** For the palette and its skeleton alike. */
export const usePaletteStyles = () => useStyles(createPaletteStyles, useDimensions());
