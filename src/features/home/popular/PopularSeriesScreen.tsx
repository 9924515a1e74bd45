import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EListType} from '#/core/constants/enumerations/EListType';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {useCoverColumns} from '#/features/catalogue/grid/useCoverColumns';
import {HomePushBanner} from '#/features/engagement/homeBanner/HomePushBanner';
import {lazyModal} from '#/navigation/lazyScreen';
import {selectorBottomTabBarHeight, selectorIsSplashScreenHidden} from '#/state/app/appSelectors';
import {
  selectorHomeScreenItemsBySectionId,
  selectorHomeScreenSectionsData,
} from '#/state/home/mainScreenSelectors';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {createTrackedScrollView} from '#/ui/lists/createTrackedScrollView';
import {RowList} from '#/ui/lists/RowList';
import {type FeedList, useFeedScrollToTop} from '#/ui/lists/useFeedScrollToTop';
import {useFocusRoom} from '#/ui/lists/useFocusRoom';
import {useStyles} from '#/ui/styles/useStyles';

import {TileKeepsOff} from '../continueTile/TileKeepsOff';
import {useHomePages} from '../document/useHomePages';
import {useHomeScreenSessionShuffle} from '../document/useHomeScreenSessionShuffle';
import {selectHaveSectionItemsFailed} from '../document/useSectionItems';
import {getHomeContentTop} from '../frame/homeFrame';
import {useHomeLook} from '../frame/useHomeLook';
import {useAiRailPosition} from '../recommendations/useAiRailPosition';
import {type HomeRow} from '../rows/HomeRow';
import {selectHomeRows} from '../rows/homeRows';
import {HomeListHeaderComponent} from './HomeListHeaderComponent';
import {HomePlaceholder} from './HomePlaceholder';
import {HomeTopShade} from './HomeTopShade';
import {PopularListFooter} from './PopularListFooter';
import {usePopularSeriesScreenFocusEffect} from './usePopularSeriesScreenFocusEffect';
import {useTopOnNewDay} from './useTopOnNewDay';

const COLUMNS = {compact: 2, medium: 3, expanded: 4, large: 6};

const MoreSeriesRows = lazyModal(async () => (await import('../moreSeries/MoreSeriesRows')).MoreSeriesRows);

const ContinueWatching = lazyModal(
  async () => (await import('../continueTile/ContinueWatching')).ContinueWatching,
);

/** There is a banner, and it has series or may still get some. */
function selectHasBanner(state: RootState) {
  const series = selectorHomeScreenItemsBySectionId(state, SECTION_IDS.banner)?.data;
  return (
    selectorHomeScreenSectionsData(state).some(({sectionType}) => sectionType === EListType.BANNER) &&
    (series ? series.length > 0 : !selectHaveSectionItemsFailed(state, SECTION_IDS.banner))
  );
}

/** Home's first sub-tab: the hero over all sections of the home document. */
export function PopularSeriesScreen() {
  const {variant, isCompact, isRefresh} = useHomeLook();
  const hasBanner = useAppSelector(selectHasBanner);
  const columns = useCoverColumns(COLUMNS)[useDimensions().contentScreenSize];
  const [moreSeries, setMoreSeries] = useState<readonly HomeRow[]>([]);
  const layout = {columns, isReordered: isCompact, verticalRows: isRefresh ? moreSeries : undefined};
  const rows = useAppSelector(state => selectHomeRows(state, layout));
  const paddingBottom = useAppSelector(selectorBottomTabBarHeight);
  const fetchNextPage = useHomePages();
  const isSplashHidden = useAppSelector(selectorIsSplashScreenHidden);
  const [isDrawn, setIsDrawn] = useState(false);
  const [isTileInTheWay, setIsTileInTheWay] = useState(false);
  const list = useRef<FeedList>(null);
  const scrollY = useSharedValue(0);
  const [ScrollView] = useState(() => createTrackedScrollView(scrollY));
  const contentTop = useStyles(getHomeContentTop, useSafeAreaInsets().top);
  const focusRoom = useFocusRoom(contentTop);
  useTopOnNewDay(list);
  useFeedScrollToTop(list);
  useHomeScreenSessionShuffle({variant});
  useAiRailPosition(rows);
  usePopularSeriesScreenFocusEffect();

  if (rows.length === 0) return <HomePlaceholder />;
  return (
    <View style={styles.screen}>
      <RowList
        ref={list}
        rows={rows}
        renderRow={row => (
          <>
            <row.kind.Row row={row} />
            {row.kind.hasButtonsBelow && <TileKeepsOff onChange={setIsTileInTheWay} />}
          </>
        )}
        RowsScroll={ScrollView}
        isCovered={!isSplashHidden}
        onDrawn={() => setIsDrawn(true)}
        onEndReached={fetchNextPage}
        showsVerticalScrollIndicator={false}
        style={focusRoom.style}
        contentContainerStyle={{paddingTop: hasBanner ? 0 : contentTop, paddingBottom}}
        header={
          <>
            {hasBanner && <HomeListHeaderComponent scrollY={scrollY} />}
            <HomePushBanner marginTop={8} marginBottom={24} />
          </>
        }
        footer={<PopularListFooter />}
      />
      <HomeTopShade scrollY={scrollY} />
      {isDrawn && <ContinueWatching scrollY={scrollY} isInTheWay={isTileInTheWay} />}
      {isDrawn && isRefresh && <MoreSeriesRows layout={layout} onChange={setMoreSeries} />}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
