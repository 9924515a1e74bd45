/*
 * Holds the picks in state, turns them when the server's time or a finished series calls for it,
 * and writes them to storage. The picks choose an item of the list; its record and watch entry
 * tell whether it was finished, which goes into the next turn. A turn is set during render, so
 * React renders again with it before effects run.
 */
import {useEffect, useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {getSeriesById} from '#/features/catalogue/series/getSeriesById';
import {useSeriesTotalEpisodes} from '#/features/catalogue/teaser/useSeriesTotalEpisodes';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {selectorServerTimeStamp} from '#/state/rewards/rewardsSelectors';

import {
  getHighlightedIndex,
  isAllWatched,
  readHighlightedPicks,
  saveHighlightedPicks,
  turnHighlightedPicks,
} from './highlightedPicks';

/** Which series of a list is put forward now, and its record. Undefined once all of them were watched. */
export function useHighlightedSeries<Item extends {videoId: string}>(data: readonly Item[]) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectorUser)?.userId;
  const [held, hold] = useState(() => ({userId, picks: readHighlightedPicks()}));
  // Picks held for another user don't count: storage is read again, and the result is then held
  // under the new id.
  const picks = held.userId === userId ? held.picks : readHighlightedPicks();
  const ids = data.map(({videoId}) => videoId);
  const pick = isAllWatched(picks, ids) ? undefined : data[getHighlightedIndex(picks)];
  const seriesId = pick?.videoId ?? '';

  useEffect(() => {
    if (seriesId) void dispatch(getSeriesById({seriesId}));
  }, [dispatch, seriesId]);
  const record = useAppSelector(state => selectorSeriesById(state, seriesId));
  const entry = useAppSelector(state => selectorWatchHistoryById(state, seriesId));
  const total = useSeriesTotalEpisodes(record, entry?.isAlternative) ?? 0;
  // A total of 0 means the count isn't known, and must not finish a pick.
  const isPickFinished = total > 0 && entry?.currentEpisode === total;

  const now = useAppSelector(selectorServerTimeStamp);
  // Without the server's time nobody knows how long the pick has been there.
  const turned = now === null ? picks : turnHighlightedPicks(picks, {ids, isPickFinished, now});
  // This settles only because turnHighlightedPicks returns the same object when nothing changes; a
  // fresh copy each time would render without end.
  if (turned !== held.picks) hold({userId, picks: turned});
  useEffect(() => saveHighlightedPicks(picks), [picks]);

  return {pick, record};
}
