import {useEffect, useEffectEvent} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {isSeriesStackActive} from '#/navigation/isSeriesStackActive';
import {clock} from '#/platform/clock/clock';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorCurrentSeries, selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorIsCheckingFirstPlaybackTime, selectorIsPlayerPaused} from '#/state/playback/playerSelectors';

import {findSeriesToOffer} from './findSeriesToOffer';
import {getFinishRecommendations} from './getFinishRecommendations';

/** The episode's beginning needs the network more, and who leaves at once isn't held. */
const ASKS_AFTER_MS = 3 * ONE_SECOND_IN_MS;

/** While a series plays, finds others to offer to who finishes or leaves it. */
export function useGetRecommendedSeries() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);
  const isPlaying = useAppSelector(
    state => !selectorIsCheckingFirstPlaybackTime(state) && !selectorIsPlayerPaused(state),
  );
  const seriesId = useAppSelector(selectorCurrentSeries)?.videoId;

  const ask = useEffectEvent((id: string) => {
    const state = store.getState();
    const series = selectorSeriesById(state, id);
    if (!series || !isSeriesStackActive()) return;
    // The AI service's picks need no others beside them.
    if (getFinishRecommendations(state, series).aiSeriesIds.size > 0) return;
    const isFinished = (other: string) => selectorWatchHistoryById(state, other)?.finished === true;
    // A failure is recorded where it happens, and leaves nothing to offer.
    dispatch(findSeriesToOffer(series, isFinished)).catch(() => undefined);
  });
  useEffect(() => {
    if (!isConfigured || !isPlaying || !seriesId) return undefined;
    return clock.after(ASKS_AFTER_MS, () => ask(seriesId));
  }, [isConfigured, isPlaying, seriesId]);
}
