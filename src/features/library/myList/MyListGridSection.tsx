import {type ReactElement, type Ref} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {type SharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {SeriesGrid} from '#/features/catalogue/grid/SeriesGrid';
import {useCoverColumns} from '#/features/catalogue/grid/useCoverColumns';
import {Navigation} from '#/navigation/Navigation';
import {Tabs} from '#/navigation/Navigators';
import {selectorAvailableTabs} from '#/state/app/appSelectors';
import {selectorIsSeriesRead} from '#/state/catalogue/seriesSelectors';
import {
  selectorAreAllSavedSeriesRead,
  selectorMyListMergedSeries,
  selectorSavedSeries,
  selectorSavedSeriesFetching,
  selectorSavedSeriesIds,
  selectorSavedSeriesTotalCount,
} from '#/state/library/savedSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {AddCard} from './AddCard';
import {GridCardSkeleton} from './GridCardSkeleton';
import {GridSeriesCard} from './GridSeriesCard';
import {getMyListTop} from './myListLayout';
import {NUM_COLUMNS_MAP} from './NUM_COLUMNS_MAP';
import {useSavedSeriesPages} from './useSavedSeriesPages';

const SAVED = 'my_list_saved';
const FOR_YOU = 'my_list_for_you';
const SECTION = 'My List';

type Props = {
  ref: Ref<() => void>;
  isInitialLoading: boolean;
  scrollY: SharedValue<number>;
  ListHeaderComponent: ReactElement;
};

/** The series that the viewer has saved, with a way to more, and a few that most others like. */
export function MyListGridSection({ref, isInitialLoading, scrollY, ListHeaderComponent}: Props) {
  const saved = useAppSelector(selectorSavedSeries);
  const isCounted = useAppSelector(state => selectorSavedSeriesTotalCount(state) !== null);
  const hasMore = useAppSelector(
    state =>
      !selectorAreAllSavedSeriesRead(state) ||
      selectorSavedSeriesIds(state).some(({id}) => !selectorIsSeriesRead(state, id)),
  );
  const isLoadingMore = useAppSelector(selectorSavedSeriesFetching);
  const hasExplore = useAppSelector(selectorAvailableTabs)?.exploreTabAvailable;
  const topInset = useStyles(getMyListTop, useSafeAreaInsets().top);
  const fetchNextPage = useSavedSeriesPages();

  const findSeries = () =>
    Navigation.navigate({routeName: Tabs.ROOT, params: {screen: hasExplore ? Tabs.EXPLORE : Tabs.HOME}});
  return (
    <SeriesGrid
      ref={ref}
      series={saved.length > 0 || (isCounted && !isInitialLoading) ? saved : undefined}
      columns={useCoverColumns(NUM_COLUMNS_MAP)}
      renderCard={card => <GridSeriesCard {...card} />}
      place={SAVED}
      section={SECTION}
      testIDPrefix={SAVED}
      topInset={topInset}
      scrollY={scrollY}
      header={
        <>
          {ListHeaderComponent}
          {saved.length > 0 && <GridTitle title="myListSaved" isInset />}
        </>
      }
      lastCell={<AddCard onPress={findSeries} />}
      placeholder={<GridCardSkeleton />}
      empty={
        hasMore ? undefined : (
          <>
            <NothingSaved />
            <ForYou />
          </>
        )
      }
      footer={<ForYou />}
      isLoadingMore={isLoadingMore}
      onEndReached={fetchNextPage}
    />
  );
}

function NothingSaved() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <CustomText
      text={t('myListEmpty')}
      type={EText.TextMedium}
      color={theme.textSecondary}
      addStyles={styles.hint}
    />
  );
}

/** `isInset`: it stands outside the lines' own inset. */
function GridTitle({title, isInset = false}: {title: TranslationKey; isInset?: boolean}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <CustomText
      role="heading"
      text={t(title)}
      type={EText.Title2Bold}
      color={theme.textPrimary}
      addStyles={[styles.title, isInset && styles.inset]}
    />
  );
}

/** They join once all that the viewer saved is there. */
function ForYou() {
  const columns = useCoverColumns(NUM_COLUMNS_MAP);
  const styles = useStyles(createStyles, columns[useDimensions().contentScreenSize]);
  const saved = useAppSelector(selectorSavedSeries);
  const cards = useSeriesCards(useAppSelector(selectorMyListMergedSeries).slice(saved.length));
  if (cards.length === 0) return null;
  return (
    <View>
      <GridTitle title="myListForYou" />
      <View style={styles.line}>
        {cards.map((item, index) => (
          <View key={item.videoId} style={styles.cell}>
            <GridSeriesCard
              item={item}
              index={index}
              place={FOR_YOU}
              section={SECTION}
              testID={`${FOR_YOU}_${index + 1}`}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const createStyles = (columns = 1) =>
  StyleSheet.create({
    title: {
      marginTop: verticalScale(8),
      marginBottom: verticalScale(12),
      paddingHorizontal: horizontalScale(4),
    },
    inset: {marginTop: 0, paddingHorizontal: horizontalScale(16)},
    line: {flexDirection: 'row'},
    cell: {width: `${100 / columns}%`, paddingHorizontal: horizontalScale(4)},
    hint: {marginVertical: verticalScale(12), paddingHorizontal: horizontalScale(4)},
  });
