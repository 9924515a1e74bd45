import {type EpisodeListEntry} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type RootState} from '#/core/store/RootState';

export type SeriesEnd = {series: SeriesRecord; episodes: readonly EpisodeListEntry[]};

export type SeriesEndStep = {
  name: string;
  isDue: (state: RootState, end: SeriesEnd) => boolean;
  /** `goOn` looks for the next step that is due, unless the viewer is elsewhere. */
  run: (end: SeriesEnd, goOn: () => void) => void;
};
