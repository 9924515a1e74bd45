import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsHomeReqComplete} from '#/state/app/appSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {loadViewerLists} from './loadViewerLists';

/** Loads the viewer's history, saved and liked series as soon as there is a viewer, whatever screen is open. */
export function useViewerLoads() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectorUser)?.userId;
  const isComplete = useAppSelector(selectorIsHomeReqComplete);

  useEffect(() => {
    if (userId && !isComplete) void dispatch(loadViewerLists(userId));
  }, [dispatch, isComplete, userId]);
}
