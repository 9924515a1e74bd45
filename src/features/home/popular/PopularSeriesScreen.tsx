import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EListType} from '#/core/constants/enumerations/EListType';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {HomePushBanner} from '#/features/engagement/homeBanner/HomePushBanner';
import {lazyModal} from '#/navigation/lazyScreen';
import {selectorBottomTabBarHeight} from '#/state/app/appSelectors';
import {SECTION_IDS} from '#/state/home/sectionIds';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {createTrackedScrollView} from '#/ui/lists/createTrackedScrollView';
import {useFeedScrollToTop} from '#/ui/lists/useFeedScrollToTop';
import {useFocusRoom} from '#/ui/lists/useFocusRoom';
import {useStyles} from '#/ui/styles/useStyles';

import {useHomePages} from '../document/useHomePages';
import {useHomeScreenSessionShuffle} from '../document/useHomeScreenSessionShuffle';
import {getHomeContentTop} from '../frame/homeFrame';
import {useHomeLook} from '../frame/useHomeLook';
import {useAiRailPosition} from '../recommendations/useAiRailPosition';
import {type HomeRow} from '../rows/HomeRow';
import {selectHomeRows} from '../rows/homeRows';
import {getGridColumns} from './getGridColumns';
import {HomeListHeaderComponent} from './HomeListHeaderComponent';
import {HomePlaceholder} from './HomePlaceholder';
import {HomeTopShade} from './HomeTopShade';
import {PopularListFooter} from './PopularListFooter';
import {RowCell} from './RowCell';
import {usePopularSeriesScreenFocusEffect} from './usePopularSeriesScreenFocusEffect';
import {useTopOnNewDay} from './useTopOnNewDay';

const MoreSeriesRows = lazyModal(async () => (await import('../moreSeries/MoreSeriesRows')).MoreSeriesRows);

const ContinueWatching = lazyModal(
  async () => (await import('../continueTile/ContinueWatching')).ContinueWatching,
);

/** There is a banner, and it has series or may still get some. */
const selectHasBanner = ({MainScreen: {sectionsData, sectionItems}}: RootState) =>
  sectionsData.some(({sectionType}) => sectionType === EListType.BANNER) &&
  sectionItems[SECTION_IDS.banner]?.data?.length !== 0;

const ROWS_PUSH_DOWN = {disabled: true};

const getKey = ({id}: HomeRow) => id;
const getType = ({kind}: HomeRow) => kind.name;

/** Home's first sub-tab: the hero over all sections of the home document. */
export function PopularSeriesScreen() {
  const {variant, isCompact, isRefresh} = useHomeLook();
  const hasBanner = useAppSelector(selectHasBanner);
  const dimensions = useDimensions();
  const columns = getGridColumns(dimensions);
  const [moreSeries, setMoreSeries] = useState<readonly HomeRow[]>([]);
  const layout = {columns, isReordered: isCompact, verticalRows: isRefresh ? moreSeries : undefined};
  const rows = useAppSelector(state => selectHomeRows(state, layout));
  const paddingBottom = useAppSelector(selectorBottomTabBarHeight);
  const fetchNextPage = useHomePages();
  const [isDrawn, setIsDrawn] = useState(false);
  const list = useRef<FlashListRef<HomeRow>>(null);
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
      <FlashList
        ref={list}
        data={rows}
        keyExtractor={getKey}
        getItemType={getType}
        renderItem={({item: row}) => <row.kind.Row row={row} />}
        renderScrollComponent={ScrollView}
        CellRendererComponent={RowCell}
        onLoad={() => setIsDrawn(true)}
        // What is in view comes first. Then a screen ahead: rows are ready before the thumb is there.
        drawDistance={isDrawn ? dimensions.height : 0}
        // A row that comes late, such as the viewer's history, must not push the hero out of view.
        maintainVisibleContentPosition={ROWS_PUSH_DOWN}
        onEndReached={fetchNextPage}
        onEndReachedThreshold={2}
        overrideProps={focusRoom}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{paddingTop: hasBanner ? 0 : contentTop, paddingBottom}}
        ListHeaderComponent={
          <>
            {hasBanner && <HomeListHeaderComponent scrollY={scrollY} />}
            <HomePushBanner marginTop={8} marginBottom={24} />
          </>
        }
        ListFooterComponent={<PopularListFooter />}
      />
      <HomeTopShade scrollY={scrollY} />
      {isDrawn && <ContinueWatching scrollY={scrollY} />}
      {isDrawn && isRefresh && <MoreSeriesRows layout={layout} onChange={setMoreSeries} />}
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1}});
