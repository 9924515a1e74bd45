import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type EpisodeToPlay} from '#/core/records/RecommendedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getState} from '#/core/store/appStore';
import {releasedFor} from '#/features/catalogue/series/readSeries';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

/** The trailer and the first episode. */
const OPENING_POSITIONS = [0, 1];

export const readEpisodesAt = (seriesId: string, positions: number[]) =>
  FirestoreService.getInnerDocuments<EpisodeRecord>('series', seriesId, 'episodes', null, [
    releasedFor(getState()),
    {fieldPath: 'position', opStr: 'in', value: positions},
  ]);

/** The episode that shows what a series is like: the one asked for, else its trailer, else its beginning. */
export async function findEpisodeToPlay(
  seriesId: string,
  position: number | null,
): Promise<EpisodeToPlay | undefined> {
  crashReporter.log(ErrorIds.recommendedSeriesGetEpisodeToPlayFromSeriesLog);
  const [asked] = position === null ? [] : await readEpisodesAt(seriesId, [position]);
  if (asked) return asked;
  const opening = await readEpisodesAt(seriesId, OPENING_POSITIONS);
  return opening.find(episode => episode.position === 0) ?? opening[0];
}

/** The excerpt that advertises the series, where it has one. */
export async function findExcerpt({videoId, episodeParts}: Pick<SeriesRecord, 'videoId' | 'episodeParts'>) {
  const [part] = episodeParts ?? [];
  if (!part) return findEpisodeToPlay(videoId, null);
  const {position, startTime, endTime} = part;
  const episode = await findEpisodeToPlay(videoId, position);
  return episode?.position === position ? {...episode, startTime, endTime} : episode;
}
