import {getMainScreenCacheKey, getRemoveContentData} from './remoteConfigGetters';

/** What a home page that is held must have been read under: else it may show series that were removed since. */
export const getHomeContentKey = () =>
  [getMainScreenCacheKey(), ...getRemoveContentData()].filter(Boolean).join();
