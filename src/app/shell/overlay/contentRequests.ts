import {type ContentRequests} from '#/analytics/remoteConfig/reloadChangedContent';
import {getMainScreen} from '#/home/requests/getMainScreen';
import {getNewSeries} from '#/home/requests/getNewSeries';
import {getNewSeriesIds} from '#/home/requests/getNewSeriesIds';
import {getWeeklyTopChartSeries} from '#/home/requests/getTopChartSeries';
import {getSavedSeriesIds} from '#/library/requests/getSavedSeriesIds';
import {getWatchHistory} from '#/library/requests/getWatchHistory';

/** What is asked for anew when the remote configuration changes while the app runs. */
export const contentRequests: ContentRequests = {
  getMainScreen,
  getNewSeries,
  getNewSeriesIds,
  getWeeklyTopChartSeries,
  getSavedSeriesIds,
  getWatchHistory,
};
