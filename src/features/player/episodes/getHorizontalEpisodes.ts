import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {createRequest} from '#/core/store/createRequest';
import {getHorizontalEpisodesRequest} from '#/state/playback/playerRequests';

export const getHorizontalEpisodes = createRequest(
  getHorizontalEpisodesRequest,
  ({seriesId}) =>
    FirestoreService.getInnerDocuments<EpisodeRecord>('series', seriesId, 'horizontalEpisodes', {
      fieldPath: 'position',
      directionStr: 'asc',
    }),
  {errorId: ErrorIds.seriesFetchMoreEpisodesFailed, retries: false},
);
