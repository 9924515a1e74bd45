import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {getAgeConfirmedSeriesIds} from '#/features/identity/account/getAgeConfirmedSeriesIds';
import {setHomeReqComplete} from '#/state/app/appSlice';
import {selectorSavedSeriesTotalCount} from '#/state/library/savedSelectors';
import {selectorWatchHistoryTotalCount} from '#/state/library/watchHistorySelectors';
import {selectorAgeConfirmedSeriesIds, selectorUser} from '#/state/profile/userSelectors';

import {getWatchHistory} from './history/getWatchHistory';
import {getLikedSeriesIds} from './likes/getLikedSeriesIds';
import {getSavedSeriesIds} from './myList/getSavedSeriesIds';

type List = {
  /** Fails quietly and tries again by itself. */
  start: (viewer: {userId: string}) => (dispatch: AppDispatch, getState: () => RootState) => Promise<unknown>;
  /** No answer of this run has filled it yet. */
  isMissing: (state: RootState) => boolean;
};

const lists: readonly List[] = [
  {start: getWatchHistory, isMissing: state => selectorWatchHistoryTotalCount(state) === null},
  {start: getSavedSeriesIds, isMissing: state => selectorSavedSeriesTotalCount(state) === null},
  // Nothing tells whether those of an earlier run are all: it may have been killed, and there are other devices.
  {start: getLikedSeriesIds, isMissing: () => true},
  {start: getAgeConfirmedSeriesIds, isMissing: state => !selectorAgeConfirmedSeriesIds(state).length},
];

/** Loads what belongs to the viewer alone. */
export const loadViewerLists =
  (userId: string) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const missing = lists.filter(({isMissing}) => isMissing(getState()));
    await Promise.all(missing.map(({start}) => dispatch(start({userId}))));
    if (selectorUser(getState())?.userId === userId) dispatch(setHomeReqComplete(true));
  };
