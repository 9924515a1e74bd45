import {type ErrorId} from '#/core/constants/ErrorIds';
import {type EpisodeListEntry, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {describeEpisode} from '../events/describeEpisode';
import {type Playlist} from '../playlist/Playlist';
import {type CopyKind} from '../source/Copy';
import {logLoadErrorAction, logLoadErrorShown, logLoadResult, logPlayerError} from './loadAnalytics';
import {type LoadAttempt} from './LoadAttempt';
import {type ErrorOutcome} from './loadPolicy';
import {type PlayerLoadError} from './PlayerLoadError';

export type LoadFailure = PlayerLoadError & {message: string};

/** How the crash reporter knows failures. */
export type FailureRecord = {
  errorId: ErrorId;
  describe: (failure: LoadFailure, episode: {seriesId: string; episodeId: string}) => string;
};

type Episode = {series: SeriesRecord; video: EpisodeListEntry; playlist: Playlist};

/** What becomes known of an episode's loads. */
export class LoadReports {
  private isCrashRecorded = false;

  constructor(private readonly getEpisode: () => Episode) {}

  private get context() {
    const {series, video} = this.getEpisode();
    return {seriesId: series.videoId, episodeId: video.chapterId, episodeNumber: video.position};
  }

  wait(attempt: LoadAttempt | undefined, result: 'success' | 'error' | 'left', source: CopyKind = 'aws') {
    if (attempt) logLoadResult(attempt, result, source, this.context, clock.monotonicNow());
  }

  failure(failure: LoadFailure, outcome: ErrorOutcome, position: number, source: CopyKind = 'aws') {
    const {series, video} = this.getEpisode();
    if (isEpisodePlaceholder(video)) return;
    if (!this.isCrashRecorded) this.recordCrash(failure);
    this.isCrashRecorded = true;
    const episode = describeEpisode(series, video);
    logPlayerError({episode, episodeId: video.chapterId, position, source, outcome, ...failure});
  }

  errorShown(error: PlayerLoadError) {
    logLoadErrorShown(error, this.context);
  }

  errorAnswered(error: PlayerLoadError, action: string) {
    logLoadErrorAction(action, error, this.context);
  }

  private recordCrash(failure: LoadFailure) {
    const {errorId, describe} = this.getEpisode().playlist.failureRecord;
    crashReporter.recordError(new Error(describe(failure, this.context)), errorId);
  }
}
