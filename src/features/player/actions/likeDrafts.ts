import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {actionLikedSeries} from '#/features/library/likes/actionLikedSeries';
import {appState} from '#/platform/appState/appState';
import {clock, type CancelTimer} from '#/platform/clock/clock';
import {createSignal} from '#/platform/signal';
import {selectorIsSeriesLiked} from '#/state/library/savedSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

const QUIET_MS = ONE_SECOND_IN_MS;

type Report = (isLiked: boolean) => void;
type Draft = {
  isLiked: boolean;
  /** What the last write asked for. */
  written: boolean;
  writes: number;
  report: Report;
  /** Set while the viewer may still change their mind. */
  cancelWrite?: CancelTimer;
};

const drafts = new Map<string, Draft>();
const changed = createSignal();

/** What viewers have liked and taken back while that isn't stored yet, by series. All hearts of a series share it. */
export const likeDrafts = {
  subscribe: (listener: () => void) => changed.subscribe(listener),
  get: (seriesId: string) => drafts.get(seriesId)?.isLiked,

  /** Written, and reported, once the viewer leaves the heart alone, and only if it differs from what is stored. */
  set(seriesId: string, isLiked: boolean, report: Report) {
    const stored = selectorIsSeriesLiked(getState(), seriesId);
    const draft = drafts.get(seriesId) ?? {isLiked, written: stored, writes: 0, report};
    draft.cancelWrite?.();
    const cancelWrite = clock.after(QUIET_MS, () => void likeDrafts.write(seriesId));
    drafts.set(seriesId, Object.assign(draft, {isLiked, report, cancelWrite}));
    changed.emit();
  },

  async write(seriesId: string) {
    const draft = drafts.get(seriesId);
    if (!draft?.cancelWrite) return;
    draft.cancelWrite();
    draft.cancelWrite = undefined;
    const {isLiked, written, report} = draft;
    const userId = selectorUser(getState())?.userId;
    if (isLiked !== written && userId) {
      draft.written = isLiked;
      draft.writes++;
      report(isLiked);
      await dispatch(actionLikedSeries({userId, id: seriesId, isDelete: !isLiked}));
      draft.writes--;
    }
    if (draft.cancelWrite || draft.writes > 0) return;
    // From here on the store speaks, also where the write has failed.
    drafts.delete(seriesId);
    changed.emit();
  },
};

// Who leaves the app may never come back to it.
appState.subscribe(state => {
  if (state !== 'active') for (const seriesId of drafts.keys()) void likeDrafts.write(seriesId);
});
