import {useEffect} from 'react';

import {getMainScreenCacheKey} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorSeriesContentKey} from '#/state/catalogue/seriesSelectors';
import {clearSeriesById, setSeriesContentKey} from '#/state/catalogue/seriesSlice';

/** Gives up the cached series of an earlier start when their documents have changed since. */
export function useSeriesCacheInvalidation() {
  const store = useAppStore();
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);

  useEffect(() => {
    const key = getMainScreenCacheKey();
    if (!isConfigured || !key || key === selectorSeriesContentKey(store.getState())) return;
    store.dispatch(clearSeriesById());
    store.dispatch(setSeriesContentKey(key));
  }, [isConfigured, store]);
}
