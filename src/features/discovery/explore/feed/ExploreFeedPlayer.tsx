import {BytePlayer} from '#/features/player/cell/BytePlayer';

import {exploreLayers} from '../item/exploreLayers';
import {type ExploreFeedEntry} from './exploreItems';
import {explorePlaylist} from './explorePlaylist';

type Props = {entry: ExploreFeedEntry; index: number};

/** Clips go round: nothing follows them. */
const stay = () => {};

/** One clip of the feed. The compiler keeps it as it is while these stay the same. */
export function ExploreFeedPlayer({entry: {series, episode}, index}: Props) {
  const route = {series, place: 'Explore'};
  return (
    <BytePlayer
      layers={exploreLayers}
      playlist={explorePlaylist}
      video={episode}
      series={series}
      index={index}
      isLast={false}
      onVideoEnd={stay}
      route={route}
    />
  );
}
