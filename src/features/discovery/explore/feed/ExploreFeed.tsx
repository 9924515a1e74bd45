import {useScrollToTop} from '@react-navigation/native';
import {useState} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {useBytePreload} from '#/features/playback/source/useBytePreload';
import {Pager} from '#/features/player/pager/Pager';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {
  selectorExploreActiveIndex,
  selectorExploreIsFirstPageFetching,
  selectorExploreIsRefreshing,
} from '#/state/discovery/exploreSelectors';
import {setExploreActiveIndex} from '#/state/discovery/exploreSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {getExploreFeed} from '../loading/getExploreFeed';
import {ExploreFeedPlayer} from './ExploreFeedPlayer';
import {type ExploreFeedEntry, selectExploreEntries} from './exploreItems';

/** The clip in view and those that follow. */
const PRELOADED_CLIPS = 3;

const getKey = ({key}: ExploreFeedEntry) => key;

/** One page a clip. */
export function ExploreFeed() {
  const dispatch = useAppDispatch();
  const {getState} = useAppStore();
  const {height} = useDimensions();
  const entries = useAppSelector(selectExploreEntries);
  const activeIndex = useAppSelector(selectorExploreActiveIndex);
  const isFetching = useAppSelector(selectorExploreIsFirstPageFetching);
  const isRefreshing = useAppSelector(selectorExploreIsRefreshing);
  const data = entries.slice(activeIndex, activeIndex + PRELOADED_CLIPS).map(({episode}) => episode);
  const isFocused = useFocusAfterTabTransition();
  useBytePreload({data, allowPreload: isFocused && !isFetching});

  const [tabPress] = useState({current: {scrollToTop: () => void dispatch(setExploreActiveIndex(0))}});
  useScrollToTop(tabPress);

  function refresh() {
    const state = getState();
    if (!selectorNetworkAvailable(state) || selectorExploreIsFirstPageFetching(state)) return;
    AnalyticsModule.getInstance().logEvent('question_answered', {
      place: 'Explore',
      id: 'explore_refresh',
      option: 'swap',
    });
    void dispatch(getExploreFeed({page: 0, excludeCurrentFeed: true, isPullToRefresh: true}));
  }
  return (
    <Pager
      testID="explore_list"
      items={entries}
      getKey={getKey}
      pageHeight={height}
      activeIndex={activeIndex}
      onActiveIndexChange={index => dispatch(setExploreActiveIndex(index))}
      refreshing={{isRefreshing, onRefresh: refresh}}
      renderPage={(entry, index) => <ExploreFeedPlayer entry={entry} index={index} />}
    />
  );
}
