import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {clock} from '#/platform/clock/clock';
import {handleSeriesFinishedEventRequest} from '#/state/catalogue/seriesRequests';

/** Marks the series as finished by this viewer, once. */
export const handleSeriesFinishedEvent = createRequest(
  handleSeriesFinishedEventRequest,
  async ({userId, series}) => {
    const marker = [userId, 'series', series.videoId] as const;
    if (!(await FirestoreService.getInnerDocumentById('finishedSeries', ...marker))) {
      const data = {updatedAt: new Date(clock.now()).toISOString(), finished: true};
      await FirestoreService.actionBatchInnerDocuments('finishedSeries', userId, 'series', [
        {id: series.videoId, data, isMerge: true},
      ]);
    }
    return {series};
  },
  {errorId: ErrorIds.seriesFetchSeriesFinishedNumberFailed, retries: false},
);
