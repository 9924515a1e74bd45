import {type EpisodeCell} from '#/features/playback/controls/EpisodeCell';
import {seriesPlaylist} from '#/features/playback/playlist/seriesPlaylist';

import {BytePlayer} from '../cell/BytePlayer';
import {type CellLayer} from '../cell/CellLayer';

type Props = Pick<
  EpisodeCell,
  'video' | 'nextEpisode' | 'series' | 'index' | 'isLast' | 'onVideoEnd' | 'onHorizontalLeave' | 'route'
> & {layers: readonly CellLayer[]};

/**
 * The compiler keeps the cell as it is while each of these stays the same, so that a swipe draws no other cell
 * again. Spread properties would count as new every time.
 */
export const EpisodePage = ({
  layers,
  video,
  nextEpisode,
  series,
  index,
  isLast,
  onVideoEnd,
  onHorizontalLeave,
  route,
}: Props) => (
  <BytePlayer
    layers={layers}
    playlist={seriesPlaylist}
    video={video}
    nextEpisode={nextEpisode}
    series={series}
    index={index}
    isLast={isLast}
    onVideoEnd={onVideoEnd}
    onHorizontalLeave={onHorizontalLeave}
    route={route}
  />
);
