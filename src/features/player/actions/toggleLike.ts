import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {actionLikedSeries} from '#/features/library/likes/actionLikedSeries';
import {appState} from '#/platform/appState/appState';
import {clock, type CancelTimer} from '#/platform/clock/clock';
import {selectorIsSeriesLiked} from '#/state/library/savedSelectors';
import {toggleSeriesLike} from '#/state/library/savedSlice';
import {selectorUser} from '#/state/profile/userSelectors';

const QUIET_MS = ONE_SECOND_IN_MS;

type Report = (isLiked: boolean) => void;
type Wish = {userId: string; wasLiked: boolean; report: Report; cancelWrite: CancelTimer};

/** What viewers may still change their minds about, by series. */
const wishes = new Map<string, Wish>();

/** Written, and reported, once the viewer leaves the heart alone, and only if something has come of it. */
export function toggleLike(seriesId: string, report: Report) {
  const state = getState();
  const userId = selectorUser(state)?.userId;
  if (!userId) return;
  const former = wishes.get(seriesId);
  former?.cancelWrite();
  const wasLiked = former?.userId === userId ? former.wasLiked : selectorIsSeriesLiked(state, seriesId);
  const cancelWrite = clock.after(QUIET_MS, () => writeLike(seriesId));
  wishes.set(seriesId, {userId, wasLiked, report, cancelWrite});
  dispatch(toggleSeriesLike(seriesId));
}

export function writeLike(seriesId: string) {
  const wish = wishes.get(seriesId);
  if (!wish) return;
  wish.cancelWrite();
  wishes.delete(seriesId);
  const {userId, wasLiked, report} = wish;
  const isLiked = selectorIsSeriesLiked(getState(), seriesId);
  if (isLiked === wasLiked || userId !== selectorUser(getState())?.userId) return;
  report(isLiked);
  void dispatch(actionLikedSeries({userId, id: seriesId, isDelete: !isLiked}));
}

// Who leaves the app may never come back to it.
appState.subscribe(state => {
  if (state !== 'active') [...wishes.keys()].forEach(writeLike);
});
