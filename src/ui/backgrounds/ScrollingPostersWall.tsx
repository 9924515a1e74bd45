/*
 * Turns the store's catalogue and the window's size into a row of gliding columns. The width sets
 * the number of columns, that number and `heightDp` set the posters in each, and
 * `buildPosterColumns` deals out the covers. Each column then gets its own duration by index.
 */
import {StyleSheet, View} from 'react-native';

import {horizontalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {selectorAllSectionItems, selectorNewSeries} from '#/state/home/mainScreenSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {PostersColumn} from './PostersColumn';
import {
  buildPosterColumns,
  COLUMN_GAP,
  getColumnDuration,
  getColumnsCount,
  getPostersPerColumn,
} from './posterWall';

/** The catalogue's covers in columns that glide at different speeds. */
export function ScrollingPostersWall({heightDp}: {heightDp: number}) {
  const {width} = useDimensions();
  const sectionItems = useAppSelector(selectorAllSectionItems);
  const newSeries = useAppSelector(selectorNewSeries);
  const styles = useStyles(createStyles, heightDp);
  const columnsCount = useStyles(getColumnsCount, width);
  // Needs `columnsCount` first: up to the base count the poster number is fixed, and `heightDp`
  // matters only beyond it.
  const postersPerColumn = useStyles(getPostersPerColumn, columnsCount, heightDp);
  const columns = buildPosterColumns({sectionItems, newSeries, columnsCount, postersPerColumn});
  // No usable cover means no wall. The return stands below the hooks so that they run in the same
  // order on each render.
  if (columns.length === 0) return null;
  return (
    <View style={styles.wall}>
      {columns.map((covers, index) => (
        <PostersColumn key={index} covers={covers} duration={getColumnDuration(index)} columnIndex={index} />
      ))}
    </View>
  );
}

const createStyles = (height: number) =>
  StyleSheet.create({
    wall: {
      flexDirection: 'row',
      justifyContent: 'center',
      gap: horizontalScale(COLUMN_GAP),
      height,
      overflow: 'hidden',
      pointerEvents: 'none',
    },
  });
