import {useEffect} from 'react';

import {getRemoveContentData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {withdrawExploreSeries} from '#/state/discovery/exploreSlice';
import {selectorMainScreenCacheKey} from '#/state/home/mainScreenSelectors';

/** Takes series that the configuration withdraws out of the feed there is, be it one kept from the last launch. */
export function useWithdrawnSeries() {
  const dispatch = useAppDispatch();
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);
  // It changes with them while the app runs.
  const contentKey = useAppSelector(selectorMainScreenCacheKey);
  useEffect(() => {
    dispatch(withdrawExploreSeries(getRemoveContentData()));
  }, [contentKey, dispatch, isConfigured]);
}
