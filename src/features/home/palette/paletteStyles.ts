import {StyleSheet} from 'react-native';

import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo, type ScreenSize} from '#/ui/dimensions/DimensionsInfo';
import {useStyles} from '#/ui/styles/useStyles';

const MAX_SIZE = 9;
const COLUMNS: Record<ScreenSize, number> = {compact: 3, medium: 4, expanded: 9, large: 9};
const COLUMNS_OF_LOW_WINDOW = 5;
const COVER_HEIGHT_TO_WIDTH = 161 / 106;

/** A phone on its side shows one line of whole covers. */
const getColumns = ({contentScreenSize, isLandscape}: DimensionsInfo) =>
  contentScreenSize === 'medium' && isLandscape ? COLUMNS_OF_LOW_WINDOW : COLUMNS[contentScreenSize];

function createPaletteStyles(dimensions: DimensionsInfo) {
  const columns = getColumns(dimensions);
  const padding = horizontalScale(16);
  const gap = horizontalScale(12.5);
  const width = (dimensions.contentWidthWithoutRail - 2 * padding - (columns - 1) * gap) / columns;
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

/** How many series the palette shows: its lines are full. */
export function usePaletteSize() {
  return MAX_SIZE - (MAX_SIZE % getColumns(useDimensions()));
}

/** For the palette and its skeleton alike. */
export const usePaletteStyles = () => useStyles(createPaletteStyles, useDimensions());
