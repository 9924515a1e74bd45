import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {SeriesPressable} from '#/features/catalogue/cards/SeriesPressable';
import {SeriesGrid} from '#/features/catalogue/grid/SeriesGrid';
import {useCoverColumns} from '#/features/catalogue/grid/useCoverColumns';
import {selectorMovieSeries, selectorMovieSeriesLoading} from '#/state/home/mainScreenSelectors';
import {buildSectionPrefix} from '#/ui/format/testIds';
import {PosterImage} from '#/ui/media/PosterImage';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {createBlockStyles} from '../exclusives/ExclusivesSeriesBlock';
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
        renderCard={card => <MoviesSeriesBlock {...card} />}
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

function MoviesSeriesBlock(card: SeriesCardProps) {
  const styles = useStyles(createBlockStyles);
  const {item} = card;
  return (
    <SeriesPressable {...card} borderRadius={styles.poster.borderRadius} style={styles.block}>
      <View style={styles.poster}>
        <PosterImage
          uri={item.coverUrl}
          blurHash={item.coverBlurHash}
          hideSkeletonLoader
          style={StyleSheet.absoluteFill}
        />
      </View>
      <CustomText
        text={item.name}
        type={EText.Caption2SemiBold}
        color={theme.textPrimary}
        numberOfLines={2}
        addStyles={styles.name}
      />
    </SeriesPressable>
  );
}

const styles = StyleSheet.create({empty: {marginTop: '20%', textAlign: 'center'}});
