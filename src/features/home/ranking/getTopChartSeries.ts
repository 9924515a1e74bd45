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
    const [weekly, monthly, yearly] = await Promise.all([
      fetchTopChartForPeriod('weekly'),
      fetchTopChartForPeriod('monthly'),
      fetchTopChartForPeriod('yearly'),
    ]);
    return {weekly, monthly, yearly};
  },
  options,
);

export const getWeeklyTopChartSeries = createRequest<void, TopChartEntry[]>(
  getWeeklyTopChartSeriesRequest,
  () => fetchTopChartForPeriod('weekly'),
  {...options, retries: true},
);

async function fetchTopChartForPeriod(period: keyof TopChartByPeriod) {
  const order = {fieldPath: 'order', directionStr: 'asc'} as const;
  return withoutRemovedSeries(
    await FirestoreService.getDocuments<TopChartEntry>(`topCharts/${period}/data`, [], order),
  );
}
