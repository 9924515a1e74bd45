/*
 * Joins the playback of the promotion's clip to its analytics and handles the press that opens the
 * movie. followWatching puts position and length into two refs, which the watched analytics get
 * together with the active flag. A press counts, tracks and logs first, and only then navigates.
 */
import {useRef} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {isMoviePromotionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {incrementDailyShowCount} from '#/features/movies/promotion/dailyShowCount';
import {usePromoWatchedAnalytics} from '#/features/movies/promotion/usePromoWatchedAnalytics';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';

const PLACE = 'banner';
const WEB_ADDRESS = /^https?:\/\//i;

/** What the promotion's item does beside its clip: it tells how much was watched and opens the movie's page. */
export function useMoviePromotion(isActive: boolean) {
  const id = AppConstants.MOVIE_PROMOTION_ANALYTICS_ID;
  const videoDurationRef = useRef(0);
  const currentPlaybackTimeRef = useRef(0);
  const {trackPromoWatched} = usePromoWatchedAnalytics({
    place: PLACE,
    id,
    videoDurationRef,
    currentPlaybackTimeRef,
    isActive,
  });

  // Refs take the values without a new render, so this may run as often as the clip reports
  // progress.
  function followWatching(seconds: number, end: number) {
    currentPlaybackTimeRef.current = seconds;
    videoDurationRef.current = end;
  }
  function openMoviePromotion() {
    // Despite its name the getter returns the link and the text; they are read at each press, not
    // when the hook mounts.
    const {linkUrl, movieText} = isMoviePromotionEnabled();
    hapticFeedbackLight();
    incrementDailyShowCount('bannerShown');
    trackPromoWatched();
    AnalyticsModule.getInstance().logEvent('question_answered', {
      place: PLACE,
      id,
      option: 'play',
      type: 'option',
      text: movieText,
      value: 'play',
    });
    // The press is already counted and logged here, whatever the link is. A link with another
    // scheme than http or https opens nothing.
    if (WEB_ADDRESS.test(linkUrl))
      Navigation.navigate({routeName: Modal.WEB_VIEW_SCREEN, params: {uri: linkUrl, title: movieText}});
  }
  return {followWatching, openMoviePromotion};
}
