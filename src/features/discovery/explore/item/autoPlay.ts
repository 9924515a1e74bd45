import {useSyncExternalStore} from 'react';

import {getState} from '#/core/store/appStore';
import {type PlaybackProgress, type Progress} from '#/features/playback/controls/PlaybackProgress';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';

/** In seconds. Short clips go round until then. */
const LEADS_AFTER = 15;
/** In seconds, before the clip's end. */
const COUNTS_FROM = 5;

/** By clip: how long it played before it began anew. */
const watched = new Map<string, number>();
/** Clips that have led into their series by themselves. Who comes back wants to stay. */
const finished = new Set<string>();

/** Without a network nothing would play there. */
const isDue = (chapterId: string, duration: number) =>
  selectorNetworkAvailable(getState()) &&
  !finished.has(chapterId) &&
  (watched.get(chapterId) ?? 0) + duration >= LEADS_AFTER;

/** The clip was played to its end: whether it leads into its series now. It does so once. */
export function finishClip(chapterId: string, duration: number) {
  const leads = isDue(chapterId, duration);
  watched.set(chapterId, (watched.get(chapterId) ?? 0) + duration);
  if (leads) finished.add(chapterId);
  return leads;
}

const getSecondsLeft = ({position, duration}: Progress) => {
  const left = duration - position;
  return position > 0 && left <= COUNTS_FROM ? Math.max(1, Math.ceil(left)) : undefined;
};

/** Renders once a second at most. */
export const useAutoPlayCountdown = (progress: PlaybackProgress, chapterId: string, isInViewport: boolean) =>
  useSyncExternalStore(progress.subscribe, () =>
    isInViewport && isDue(chapterId, progress.get().duration) ? getSecondsLeft(progress.get()) : undefined,
  );

export const useHasPlayedFor = (progress: PlaybackProgress, seconds: number) =>
  useSyncExternalStore(progress.subscribe, () => progress.get().position >= seconds);
