import {useEffect, useState} from 'react';

import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useHorizontalFormatFinish} from '#/features/playback/landscape/useHorizontalFormatFinish';
import {selectorActiveIndex, selectorListScrollEnabled} from '#/state/playback/playerSelectors';
import {setActiveIndex} from '#/state/playback/playerSlice';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {cellLayers, openingLayers} from '../cell/cellLayers';
import {EpisodePage} from './EpisodePage';
import {Pager} from './Pager';
import {useEpisodeEnd} from './useEpisodeEnd';

type Props = {
  series: SeriesRecord;
  /** Placeholders included. */
  episodes: readonly EpisodeListEntry[];
  route: PlayerRouteParams;
};

/** One page an episode. */
export function SeriesVideoList({series, episodes, route}: Props) {
  const dispatch = useAppDispatch();
  const {height} = useDimensions();
  const activeIndex = useAppSelector(selectorActiveIndex);
  const isScrollEnabled = useAppSelector(selectorListScrollEnabled);
  const {startHorizontalFinish, leaveWhenPortrait} = useHorizontalFormatFinish();
  const onVideoEnd = useEpisodeEnd(series, episodes, route.place, startHorizontalFinish);
  // A tap is answered with the picture: the controls, which fade in, are built while it is drawn.
  const [layers, setLayers] = useState(openingLayers);
  useEffect(() => queueMicrotask(() => setLayers(cellLayers)), []);
  return (
    <Pager
      testID="player_episode_list"
      items={episodes}
      getKey={({chapterId}) => chapterId}
      pageHeight={height}
      activeIndex={activeIndex}
      onActiveIndexChange={index => dispatch(setActiveIndex(index))}
      isScrollEnabled={isScrollEnabled}
      renderPage={(video, index) => (
        <EpisodePage
          layers={layers}
          video={video}
          nextEpisode={episodes[index + 1]}
          index={index}
          isLast={index === episodes.length - 1}
          series={series}
          route={route}
          onVideoEnd={onVideoEnd}
          onHorizontalLeave={leaveWhenPortrait}
        />
      )}
    />
  );
}
