import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

import {type Playlist} from '../playlist/Playlist';

export type VideoEnd = {isLast: boolean; episodeId: string};

/** What the pager tells each of its cells. */
export type EpisodeCell = {
  /** The list's own. */
  playlist: Playlist;
  /** A placeholder plays nothing until its episode is read. */
  video: EpisodeListEntry;
  nextEpisode?: EpisodeListEntry;
  series: SeriesRecord;
  index: number;
  isLast: boolean;
  /** Moves on to the next episode, or to what follows the series. */
  onVideoEnd: (end: VideoEnd) => void;
  route: PlayerRouteParams;
  /** Leaves the player out of the landscape format. */
  onHorizontalLeave?: () => void;
};
