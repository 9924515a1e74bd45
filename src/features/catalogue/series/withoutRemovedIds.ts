import {getRemoveContentData} from '#/analytics/remoteConfig/remoteConfigGetters';

/** Configuration can hide a series before its documents say so. */
export function withoutRemovedIds(ids: readonly string[]) {
  const removed = new Set(getRemoveContentData());
  return ids.filter(id => !removed.has(id));
}
