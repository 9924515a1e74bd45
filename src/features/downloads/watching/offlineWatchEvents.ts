import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type OfflineWatchEvent} from '#/core/records/OfflineWatchEvent';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clock} from '#/platform/clock/clock';

export const isSeriesLastEpisode = (position: number, totalEpisodes: number) =>
  totalEpisodes > 0 && position >= totalEpisodes;

type Watched = {userId: string; series: SeriesRecord; episode: EpisodeRecord};
type Facts = Pick<OfflineWatchEvent, 'isSeriesFinished' | 'durationSeconds'>;

/** The device's time: the event is sent later than it happened. */
export function buildOfflineWatchEvent(
  type: OfflineWatchEvent['type'],
  {userId, series, episode}: Watched,
  facts: Facts = {isSeriesFinished: false},
): OfflineWatchEvent {
  return {
    id: `${type}:${series.videoId}:${episode.chapterId}`,
    userId,
    type,
    seriesId: series.videoId,
    episodeId: episode.chapterId,
    episodePosition: episode.position,
    totalEpisodes: series.totalEpisodes ?? 0,
    eventTime: new Date(clock.now()).toISOString(),
    ...facts,
  };
}
