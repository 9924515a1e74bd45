import {type ComponentProps, type ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {CardRow} from '#/features/catalogue/rows/CardRow';
import {isTopChartSection, LAST_RANK} from '#/state/home/topChart';

import {type HomeRow} from './HomeRow';
import {SectionHeader} from './SectionHeader';
import {type RowLook, useRowLook} from './useRowLook';

type RowProps = ComponentProps<typeof CardRow>;
type Props = Pick<RowProps, 'series' | 'hasFailed' | 'onEndReached' | 'onCardsInView' | 'RowScroll'> & {
  row: HomeRow;
  /** The section's title, when it isn't given. */
  header?: ReactElement;
  /** That of the section's type, when it isn't given. */
  look?: RowLook;
  renderCard?: RowProps['renderCard'];
};

/** A title over a row of cards: the way in which most kinds of sections are drawn. */
export function SeriesHorizontalList({row, header, look, series, ...rowProps}: Props) {
  const {section, testIdSectionPrefix} = row;
  const sectionLook = useRowLook(section.sectionType);
  // A section may have lost its cards since it was counted.
  if (series?.length === 0) return null;
  return (
    <View style={styles.section}>
      {header ?? <SectionHeader title={section.title} />}
      <CardRow
        {...(look ?? sectionLook)}
        {...rowProps}
        id={`home ${section.sectionDataId}`}
        series={isTopChartSection(section) ? series?.slice(0, LAST_RANK) : series}
        place={section.originalTitle}
        section="Home"
        testIDPrefix={testIdSectionPrefix}
      />
    </View>
  );
}

const styles = StyleSheet.create({section: {paddingBottom: 8}});
