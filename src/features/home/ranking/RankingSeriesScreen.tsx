/*
 * Shows the chart section of Home as a grid of ranked cards under a heading. The series and the
 * callback for the end of the list both come from the same section hook and go straight to the
 * grid, which also gets the skeleton as its placeholder. The screen itself decides the number of
 * columns, from the text size and the window class.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {TopChartRanking} from '#/features/catalogue/cards/TopChartRanking';
import {SeriesGrid} from '#/features/catalogue/grid/SeriesGrid';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {buildSectionPrefix} from '#/ui/format/testIds';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useSectionItems} from '../document/useSectionItems';
import {SubTabScreen} from '../frame/SubTabScreen';
import {RankingSeriesSkeleton} from './RankingSeriesSkeleton';

/**
 * Columns by the window's width class. Unlike the two-column phone layout, the three wider classes
 * share one value.
 */
const COLUMNS = {compact: 2, medium: 3, expanded: 3, large: 3};
/** The words of larger texts don't fit into half a phone's width. */
const COLUMNS_OF_LARGE_TEXTS = {...COLUMNS, compact: 1};
/**
 * Names the sub tab and is also the place given to the grid, so a change here reaches both.
 */
const PLACE = 'sub_ranking';

/** Home's chart, as a grid. */
export function RankingSeriesScreen() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const {fontScale} = useDimensions();
  const {series, onEndReached} = useSectionItems(SECTION_IDS.chart);
  // Any font scale above 1 picks the other table: at 1.2 a compact window falls from two columns
  // to one, while an expanded one keeps its three.
  return (
    <SubTabScreen name={PLACE}>
      <SeriesGrid
        series={series}
        columns={fontScale > 1 ? COLUMNS_OF_LARGE_TEXTS : COLUMNS}
        renderCard={card => <TopChartRanking {...card} />}
        place={PLACE}
        section="Home"
        testIDPrefix={buildSectionPrefix(1)}
        header={
          <CustomText
            role="heading"
            text={t('sectionsTopChart2')}
            type={EText.Title1Bold}
            color={theme.textOnColor}
            addStyles={styles.title}
          />
        }
        placeholder={<RankingSeriesSkeleton />}
        onEndReached={onEndReached}
      />
    </SubTabScreen>
  );
}

const createStyles = () =>
  StyleSheet.create({
    title: {
      marginTop: verticalScale(24),
      marginBottom: verticalScale(12),
      marginHorizontal: horizontalScale(16),
    },
  });
