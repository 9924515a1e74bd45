import {useEffect} from 'react';

import {selectorIsHomeReqComplete} from '#/app/state/appSelectors';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorUser} from '#/profile/state/userSelectors';

import {loadViewerLists} from '../requests/loadViewerLists';

/** Loads the viewer's history, saved and liked series as soon as there is a viewer, whatever screen is open. */
export function useViewerLoads() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectorUser)?.userId;
  const isComplete = useAppSelector(selectorIsHomeReqComplete);

  useEffect(() => {
    if (userId && !isComplete) void dispatch(loadViewerLists(userId));
  }, [dispatch, isComplete, userId]);
}
