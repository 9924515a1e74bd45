import {getRemoveContentData} from '#/analytics/remoteConfig/remoteConfigGetters';

/** Configuration can hide a series before its documents say so. */
export function withoutRemovedSeries<Series extends {videoId: string}>(list: readonly Series[]) {
  const removed = new Set(getRemoveContentData());
  return list.filter(({videoId}) => !removed.has(videoId));
}
