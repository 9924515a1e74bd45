import {useDeferredValue, useState} from 'react';
import {ScrollView, View} from 'react-native';

import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {selectorActiveIndex, selectorListScrollEnabled} from '#/state/playback/playerSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {usePlayerKeyboardScroll} from '../keyboard/usePlayerKeyboardScroll';
import {EpisodePage} from './EpisodePage';
import {pagingProps} from './pagingProps';
import {useEpisodeEnd} from './useEpisodeEnd';
import {usePageTracking} from './usePageTracking';
import {useWheelPaging} from './useWheelPaging';

type Props = {
  series: SeriesRecord;
  /** Placeholders included. */
  episodes: readonly EpisodeListEntry[];
  route: PlayerRouteParams;
};

/** On each side of the viewer: the nearest has its player, the one behind it a picture that still leaves. */
const PAGES_AROUND = 2;

/** One page an episode. Only the pages round the viewer are there, however long the series is. */
export function SeriesVideoList({series, episodes, route}: Props) {
  const {height} = useDimensions();
  const activeIndex = useAppSelector(selectorActiveIndex);
  const isScrollEnabled = useAppSelector(selectorListScrollEnabled);
  const {list, onScroll} = usePageTracking(activeIndex, episodes.length, height);
  usePlayerKeyboardScroll({scrollRef: list, activeIndex, listLength: episodes.length, itemSize: height});
  useWheelPaging(list, isScrollEnabled);
  // Android scrolls whenever this changes.
  const [firstOffset] = useState({x: 0, y: activeIndex * height});
  const onVideoEnd = useEpisodeEnd(series, episodes, route.place);

  // The pages that come next are built once the episode that came into view has had its turn.
  const center = useDeferredValue(activeIndex);
  const pages = episodes
    .map((video, index) => ({video, index}))
    .filter(({index}) => index === activeIndex || Math.abs(index - center) <= PAGES_AROUND);

  return (
    <ScrollView
      {...pagingProps}
      ref={list}
      testID="player_episode_list"
      contentOffset={firstOffset}
      scrollEnabled={isScrollEnabled}
      showsVerticalScrollIndicator={false}
      overScrollMode="never"
      scrollEventThrottle={16}
      onScroll={onScroll}
    >
      <View style={{height: episodes.length * height}}>
        {pages.map(({video, index}) => (
          <EpisodePage
            key={video.chapterId}
            video={video}
            nextEpisode={episodes[index + 1]}
            index={index}
            isLast={index === episodes.length - 1}
            height={height}
            series={series}
            route={route}
            onVideoEnd={onVideoEnd}
          />
        ))}
      </View>
    </ScrollView>
  );
}
