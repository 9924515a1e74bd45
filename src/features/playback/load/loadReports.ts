import {ErrorIds} from '#/core/constants/ErrorIds';
import {type EpisodeListEntry, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {describeEpisode} from '../events/describeEpisode';
import {type CopyKind} from '../source/Copy';
import {logPlayerError} from './loadAnalytics';
import {type ErrorOutcome} from './loadPolicy';
import {type PlayerLoadError} from './PlayerLoadError';

export type LoadFailure = PlayerLoadError & {message: string};

type Episode = {series: SeriesRecord; video: EpisodeListEntry};

export const getLoadContext = ({series, video}: Episode) => ({
  seriesId: series.videoId,
  episodeId: video.chapterId,
  episodeNumber: video.position,
});

type Circumstances = {position: number; source: CopyKind; outcome: ErrorOutcome};

export function reportLoadFailure({series, video}: Episode, failure: LoadFailure, about: Circumstances) {
  if (isEpisodePlaceholder(video)) return;
  const episode = describeEpisode(series, video);
  logPlayerError({episode, episodeId: video.chapterId, ...failure, ...about});
}

export function recordPlaybackCrash({series, video}: Episode, {code, message}: LoadFailure) {
  const ids = `(series=${series.videoId}, episode=${video.chapterId})`;
  const error = new Error(`BytePlus playback error ${code}: ${message} ${ids}`);
  crashReporter.recordError(error, ErrorIds.useBytePlayerControlsPlaybackFailed);
}
