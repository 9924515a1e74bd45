import {type RefObject} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';

type Promo = {
  place: string;
  id: string;
  /** In seconds. */
  videoDurationRef: RefObject<number>;
  currentPlaybackTimeRef: RefObject<number>;
  isActive?: boolean;
};

/** Reports how much of a promotion was watched: when it is left with the app, and when its owner says so. */
export function usePromoWatchedAnalytics({
  place,
  id,
  videoDurationRef,
  currentPlaybackTimeRef,
  isActive = true,
}: Promo) {
  function trackPromoWatched() {
    const duration = videoDurationRef.current;
    const watched = duration > 0 ? Math.ceil((currentPlaybackTimeRef.current / duration) * 100) : 0;
    AnalyticsModule.getInstance().logEvent('promo_watched', {place, watched_percent: watched, id});
  }
  useAppGoesBackground({inactiveCallback: trackPromoWatched, isActive});
  return {trackPromoWatched};
}
