/*
 * Draws one line of the vertical grid section, so that a long section is spread over several rows
 * of Home. Each row carries its own slice of the series and its place in the grid, from which the
 * cards' positions in the whole section are worked out. The window's width and the number of
 * columns set the cover width.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {getGridCardWidth} from '#/features/catalogue/cards/cardSizes';
import {SeriesBlock} from '#/features/catalogue/cards/SeriesBlock';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {buildBookTestID} from '#/ui/format/testIds';
import {useStyles} from '#/ui/styles/useStyles';

import {useHomeLook} from '../frame/useHomeLook';
import {type HomeRow} from './HomeRow';
import {SectionHeader} from './SectionHeader';

const PLACE = 'Most Popular';

/** One line of the vertical section's cards; the first one brings the title. */
export function GridRow({row: {section, line, testIdSectionPrefix}}: {row: HomeRow}) {
  const {t} = useTranslation();
  const {contentWidthWithoutRail} = useDimensions();
  // The row must carry a line: the assertion only silences the type check, and a row without one
  // would throw here.
  const {data, isFirst, rowIndex, numColumns, total} = line!;
  const cards = useSeriesCards(data);
  const {isCompact} = useHomeLook();
  const styles = useStyles(createStyles, contentWidthWithoutRail, numColumns, isCompact, isFirst);
  // An empty section title falls back to the translated one, just as a missing one does.
  return (
    <>
      {isFirst && <SectionHeader title={section.title || t('mostPopular')} />}
      <View style={styles.row}>
        {cards.map((item, place) => {
          // The position in the whole section, not in this line: with 3 columns, the second card
          // of row 2 gets 2 * 3 + 1 = 7.
          const index = rowIndex * numColumns + place;
          const testID = testIdSectionPrefix && buildBookTestID(testIdSectionPrefix, index, total);
          return (
            <View key={item.videoId} style={styles.cell}>
              <SeriesBlock
                item={item}
                place={PLACE}
                section="Home"
                index={index}
                coverWidth={styles.card.width}
                isFramed={isCompact}
                testID={testID}
                tagTestID={testID}
              />
            </View>
          );
        })}
      </View>
    </>
  );
}

/**
 * Row and cell padding add up: 12 + 4 = 16 units before the first cover and 4 + 4 = 8 between
 * neighbouring cells, before scaling. In the compact look the first line stands 28 below its title
 * and later ones 16 below the line before, on top of that line's bottom margin. The card entry
 * isn't applied as a style; its width is read as the cover's width.
 */
const createStyles = (width: number, columns: number, isCompact: boolean, isFirst: boolean) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      paddingHorizontal: horizontalScale(12),
      marginTop: isCompact ? verticalScale(isFirst ? 28 : 16) : 0,
      marginBottom: verticalScale(12),
    },
    cell: {paddingHorizontal: horizontalScale(4)},
    card: {width: getGridCardWidth(width, columns)},
  });
