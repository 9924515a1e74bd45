/*
 * Reads the top charts from Firestore, ordered by their order field and without removed series.
 * One request loads the weekly, monthly and yearly charts together, the other the weekly one
 * alone; both go through readChart and share an error id, but differ in whether they retry.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type TopChartByPeriod, type TopChartEntry} from '#/core/records/TopChart';
import {createRequest} from '#/core/store/createRequest';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {getTopChartSeriesRequest, getWeeklyTopChartSeriesRequest} from '#/state/home/mainScreenRequests';

const options = {errorId: ErrorIds.mainScreenFetchTopChartSeriesFailed};

export const getTopChartSeries = createRequest<void, TopChartByPeriod>(
  getTopChartSeriesRequest,
  async () => {
    // The three reads run side by side. If one of them fails, the whole request fails and no
    // partial result is returned.
    const [weekly, monthly, yearly] = await Promise.all([
      readChart('topCharts/weekly/data'),
      readChart('topCharts/monthly/data'),
      readChart('topCharts/yearly/data'),
    ]);
    return {weekly, monthly, yearly};
  },
  {...options, retries: false},
);

export const getWeeklyTopChartSeries = createRequest<void, TopChartEntry[]>(
  getWeeklyTopChartSeriesRequest,
  () => readChart('topCharts/weekly/data'),
  {...options, retries: true},
);

export async function readChart(path: string) {
  const order = {fieldPath: 'order', directionStr: 'asc'} as const;
  return withoutRemovedSeries(await FirestoreService.getDocuments<TopChartEntry>(path, [], order));
}
