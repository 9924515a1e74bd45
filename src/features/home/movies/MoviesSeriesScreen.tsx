import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {SeriesGrid} from '#/features/catalogue/grid/SeriesGrid';
import {useCoverColumns} from '#/features/catalogue/grid/useCoverColumns';
import {selectorMovieSeries, selectorMovieSeriesLoading} from '#/state/home/mainScreenSelectors';
import {buildSectionPrefix} from '#/ui/format/testIds';
import {CustomText} from '#/ui/text/CustomText';

import {ExclusivesSeriesBlock} from '../exclusives/ExclusivesSeriesBlock';
import {ExclusivesSeriesSkeleton} from '../exclusives/ExclusivesSeriesSkeleton';
import {useMovieSeriesPages} from '../exclusives/useLikesPages';
import {SubTabScreen} from '../frame/SubTabScreen';

const COLUMNS = {compact: 3, medium: 4, expanded: 5, large: 7};
const PLACE = 'Movies';

/** Whole films, best liked first. */
export function MoviesSeriesScreen() {
  const list = useAppSelector(selectorMovieSeries);
  return (
    <SubTabScreen name={PLACE}>
      <SeriesGrid
        series={list?.data}
        totalCount={list?.totalCount}
        columns={useCoverColumns(COLUMNS)}
        renderCard={card => <ExclusivesSeriesBlock {...card} />}
        place={PLACE}
        section="Home"
        testIDPrefix={buildSectionPrefix(1)}
        placeholder={<ExclusivesSeriesSkeleton />}
        // A page may hold nothing that is shown, and the next one some.
        empty={list && list.currentCountUnfiltered >= list.totalCount ? <NoMovies /> : undefined}
        isLoadingMore={useAppSelector(selectorMovieSeriesLoading)}
        onEndReached={useMovieSeriesPages()}
      />
    </SubTabScreen>
  );
}

function NoMovies() {
  const {t} = useTranslation();
  return (
    <CustomText
      text={t('noMovies')}
      type={EText.TextSemiBold}
      color={theme.textGray80}
      addStyles={styles.empty}
      testID="movies_empty"
    />
  );
}

const styles = StyleSheet.create({empty: {marginTop: '20%', textAlign: 'center'}});
