import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {runWithRetries} from '#/features/catalogue/loading/runWithRetries';
import {getAgeConfirmedSeriesIds} from '#/features/identity/account/getAgeConfirmedSeriesIds';
import {setHomeReqComplete} from '#/state/app/appSlice';
import {selectorLikedSeriesIds, selectorSavedSeriesTotalCount} from '#/state/library/savedSelectors';
import {selectorWatchHistoryTotalCount} from '#/state/library/watchHistorySelectors';
import {selectorAgeConfirmedSeriesIds, selectorUser} from '#/state/profile/userSelectors';

import {getWatchHistory} from './history/getWatchHistory';
import {getLikedSeriesIds} from './likes/getLikedSeriesIds';
import {getSavedSeriesIds} from './myList/getSavedSeriesIds';

/** What no answer of this run has filled yet. */
const lists = [
  {start: getWatchHistory, isMissing: (state: RootState) => selectorWatchHistoryTotalCount(state) === null},
  {start: getSavedSeriesIds, isMissing: (state: RootState) => selectorSavedSeriesTotalCount(state) === null},
  {start: getLikedSeriesIds, isMissing: (state: RootState) => !selectorLikedSeriesIds(state).length},
  {
    start: getAgeConfirmedSeriesIds,
    isMissing: (state: RootState) => !selectorAgeConfirmedSeriesIds(state).length,
  },
];

/** Loads what belongs to the viewer alone. */
export const loadViewerLists =
  (userId: string) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const isSameViewer = (state: RootState) => selectorUser(state)?.userId === userId;
    await Promise.all(
      lists
        .filter(({isMissing}) => isMissing(getState()))
        .map(({start, isMissing}) =>
          dispatch(
            runWithRetries(
              () => start({userId}),
              state => isSameViewer(state) && isMissing(state),
            ),
          ),
        ),
    );
    if (isSameViewer(getState())) dispatch(setHomeReqComplete(true));
  };
