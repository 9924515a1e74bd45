import {type ContentRequests} from '#/analytics/remoteConfig/reloadChangedContent';
import {getPhKeys} from '#/features/catalogue/series/getPhKeys';
import {getAllTags} from '#/features/catalogue/tags/getAllTags';
import {getKelvoranChannelSeries} from '#/features/creator/series/getKelvoranChannelSeries';
import {getMainScreen} from '#/features/home/document/getMainScreen';
import {getNewSeries} from '#/features/home/latest/getNewSeries';
import {getNewSeriesIds} from '#/features/home/latest/getNewSeriesIds';
import {getWeeklyTopChartSeries} from '#/features/home/ranking/getTopChartSeries';
import {getWatchHistory} from '#/features/library/history/getWatchHistory';
import {getSavedSeriesIds} from '#/features/library/myList/getSavedSeriesIds';

/** What is asked for anew when the remote configuration changes while the app runs. */
export const contentRequests: ContentRequests = {
  getMainScreen,
  getNewSeries,
  getNewSeriesIds,
  getWeeklyTopChartSeries,
  getSavedSeriesIds,
  getWatchHistory,
  getPhKeys,
  getAllTags,
  getKelvoranChannelSeries,
};
