import {type LikesPagedSeries} from '#/core/records/LikesPagedSeries';
import {addPage} from '#/core/store/pagedList';

import {type LikesPage, type LikesPageArgument} from './mainScreenRequests';

/** The list with the page that was asked for. A page that continues a list no longer held changes nothing. */
export function addLikesPage(
  list: LikesPagedSeries | null,
  {lastVisibleSeriesData: cursor}: LikesPageArgument,
  page: LikesPage,
): LikesPagedSeries | null {
  if (!cursor) return {...page, totalCount: page.totalCount ?? 0};
  if (list?.lastVisibleSeriesData?.id !== cursor.id) return list;
  const isListEnd = page.lastVisibleSeriesData === null;
  const currentCountUnfiltered = list.currentCountUnfiltered + page.currentCountUnfiltered;
  return {
    data: addPage(list.data, page.data),
    currentCountUnfiltered,
    // The list may have shrunk since it was counted; nobody should ask on.
    totalCount: isListEnd ? currentCountUnfiltered : list.totalCount,
    lastVisibleSeriesData: page.lastVisibleSeriesData ?? list.lastVisibleSeriesData,
  };
}
