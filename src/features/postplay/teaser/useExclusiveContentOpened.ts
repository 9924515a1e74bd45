import {useEffect, useEffectEvent, useRef} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {selectorExclusiveTeaserRelease} from '#/state/catalogue/exclusiveTeaserSelectors';
import {selectorCurrentEpisode, selectorCurrentSeries} from '#/state/catalogue/seriesSelectors';
import {selectorIsCheckingFirstPlaybackTime} from '#/state/playback/playerSelectors';

import {markExclusiveTeaser} from './teaserActions';
import {getExclusiveContentOpenedParams} from './teaserEvents';

/** The viewer watches what a teaser promised: from then on it is no news any more. Told once a visit to the player. */
export function useExclusiveContentOpened() {
  const store = useAppStore();
  const isStarting = useAppSelector(selectorIsCheckingFirstPlaybackTime);
  const isContinuation = useAppSelector(state => selectorCurrentEpisode(state)?.isAdditional === true);
  const isTold = useRef(false);

  const tell = useEffectEvent(() => {
    const state = store.getState();
    const series = selectorCurrentSeries(state);
    const episode = selectorCurrentEpisode(state);
    const release = series && selectorExclusiveTeaserRelease(state, series.videoId);
    if (!series || !episode || !release || isTold.current) return;
    isTold.current = true;
    const {place} = (Navigation.getCurrentRoute()?.params ?? {}) as {place?: string};
    AnalyticsModule.getInstance().logEvent(
      'exclusive_content_opened',
      getExclusiveContentOpenedParams(series, episode, place),
    );
    if (!release.openedAt) markExclusiveTeaser(series.videoId, 'openedAt');
  });
  useEffect(() => {
    if (isStarting) isTold.current = false;
    else if (isContinuation) tell();
  }, [isStarting, isContinuation]);
}
