import {useEffect} from 'react';

import {getMainScreenCacheKey} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorSeriesContentKey} from '#/state/catalogue/seriesSelectors';
import {clearSeriesById, setSeriesContentKey} from '#/state/catalogue/seriesSlice';

import {refetchVisibleSeriesForLanguage} from './refetchVisibleSeriesForLanguage';

/** Gives up the cached series of an earlier start when their documents have changed since. */
export function useSeriesCacheInvalidation() {
  const dispatch = useAppDispatch();
  const {getState} = useAppStore();
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);

  useEffect(() => {
    const key = getMainScreenCacheKey();
    if (!isConfigured || !key || key === selectorSeriesContentKey(getState())) return;
    dispatch(clearSeriesById());
    dispatch(setSeriesContentKey(key));
    // The viewer's lists may have been read before the configuration was.
    void dispatch(refetchVisibleSeriesForLanguage());
  }, [dispatch, getState, isConfigured]);
}
