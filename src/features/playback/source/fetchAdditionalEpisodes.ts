import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

/** The bonus episodes of a series. Without them its list goes on all the same. */
export async function fetchAdditionalEpisodes(seriesId: string): Promise<EpisodeRecord[]> {
  try {
    const episodes = await FirestoreService.getInnerDocuments<EpisodeRecord>(
      'series',
      seriesId,
      'additionalEpisodes',
      {fieldPath: 'position', directionStr: 'asc'},
    );
    return episodes.map(episode => ({...episode, isAdditional: true}));
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.exclusiveTeaserAdditionalEpisodesFailed);
    return [];
  }
}
