import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

import {type Playlist} from '../playlist/Playlist';

export type VideoEnd = {isLast: boolean; episodeId: string};

/** Where an episode goes on when its cell is mounted again because the window changed its size. */
export type ResizeResumeSlot = {current: {chapterId: string; position: number} | null};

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
  /** "contain" shows the whole picture, anything else fills the cell. */
  resizeMode?: string;
  /** One for all cells of a screen. */
  resizeResumeRef?: ResizeResumeSlot;
  /** Leaves the player out of the landscape format. */
  onHorizontalLeave?: () => void;
};
