import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {readSeries, released} from '#/features/catalogue/series/readSeries';
import {getGoldExclusiveSeriesRequest} from '#/state/home/mainScreenRequests';

import {orderGoldExclusives} from '../comingSoon/datedSeries';

/** Gold exclusives and pre-premieres. */
export const getGoldExclusiveSeries = createRequest(
  getGoldExclusiveSeriesRequest,
  async ({language}) => {
    const readMarked = (fieldPath: string) =>
      readSeries({filters: [released, {fieldPath, opStr: '==', value: true}], language});
    const marked = await Promise.all([readMarked('isPrePremiere'), readMarked('isGoldExclusive')]);
    const series = new Map(marked.flat().map(one => [one.videoId, one]));
    return orderGoldExclusives([...series.values()]);
  },
  {errorId: ErrorIds.seriesFetchGoldExclusiveSeriesFailed, retries: true},
);
