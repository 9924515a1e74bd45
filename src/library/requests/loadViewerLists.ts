/*
 * Starts the requests for those lists of a viewer that the store still lacks, side by side, and
 * then marks the home requests as complete. Each entry pairs a request with a test for its missing
 * data. The test first picks the requests to start, then goes to runWithRetries together with the
 * check of the viewer.
 */
import {setHomeReqComplete} from '#/app/state/appSlice';
import {runWithRetries} from '#/catalogue/requests/runWithRetries';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {getAgeConfirmedSeriesIds} from '#/profile/requests/getAgeConfirmedSeriesIds';
import {selectorAgeConfirmedSeriesIds, selectorUser} from '#/profile/state/userSelectors';

import {selectorLikedSeriesIds, selectorSavedSeriesTotalCount} from '../state/savedSelectors';
import {selectorWatchHistoryTotalCount} from '../state/watchHistorySelectors';
import {getLikedSeriesIds} from './getLikedSeriesIds';
import {getSavedSeriesIds} from './getSavedSeriesIds';
import {getWatchHistory} from './getWatchHistory';

/** What no answer of this run has filled yet. */
const lists = [
  {start: getWatchHistory, isMissing: (state: RootState) => selectorWatchHistoryTotalCount(state) === null},
  {start: getSavedSeriesIds, isMissing: (state: RootState) => selectorSavedSeriesTotalCount(state) === null},
  {start: getLikedSeriesIds, isMissing: (state: RootState) => !selectorLikedSeriesIds(state).length},
  {
    start: getAgeConfirmedSeriesIds,
    // Empty counts as missing here, as with the liked ids, whereas a total count of 0 isn't null
    // and counts as filled.
    isMissing: (state: RootState) => !selectorAgeConfirmedSeriesIds(state).length,
  },
];

/** Loads what belongs to the viewer alone. */
export const loadViewerLists =
  (userId: string) => async (dispatch: AppDispatch, getState: () => RootState) => {
    // Takes the state as an argument because the viewer may change while requests run; `userId`
    // stays the one that the load began with.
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
    // Not reached if one of the dispatches above rejects. After a change of viewer the flag is
    // left alone.
    if (isSameViewer(getState())) dispatch(setHomeReqComplete(true));
  };
