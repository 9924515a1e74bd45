import {useEffect} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppSelector} from '#/core/store/hooks';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {selectorIsSeriesLiked} from '#/state/library/savedSelectors';

import {toggleLike, writeLike} from './toggleLike';

/** Where the like was given, for its event. */
export type LikeContext = {
  place?: string;
  episode_id?: string;
  millisecond_id?: string;
  feed_item_id?: string;
  importance?: string;
};

/** The heart of a series: it answers at once and is written when the viewer is done tapping. */
export function useSeriesLikes(
  seriesId: string,
  seriesName = '',
  context: LikeContext | (() => LikeContext) = {},
) {
  const isSeriesLikedLocal = useAppSelector(state => selectorIsSeriesLiked(state, seriesId));
  useEffect(() => () => writeLike(seriesId), [seriesId]);

  function report(isLiked: boolean) {
    AnalyticsModule.getInstance().logEvent(isLiked ? 'series_like' : 'series_unlike', {
      series_id: seriesId,
      series_name: seriesName,
      ...(typeof context === 'function' ? context() : context),
    });
  }
  function onLikeAction() {
    hapticFeedbackLight();
    toggleLike(seriesId, report);
  }
  return {isSeriesLikedLocal, onLikeAction};
}
