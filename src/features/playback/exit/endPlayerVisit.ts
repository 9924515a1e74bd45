import {dispatch} from '#/core/store/appStore';
import {
  clearRecommendedSeries,
  setRecommendedSeriesModalHasAlreadyBeenShown,
} from '#/state/library/recommendedSeriesSlice';
import {setPlaybackSpeed, setPlayerAnalyticsPlace} from '#/state/playback/playerSlice';

/** What was meant for one visit of the player must not meet the next series. Every way out runs it. */
export function endPlayerVisit() {
  dispatch(setPlaybackSpeed(1));
  dispatch(clearRecommendedSeries());
  dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(false));
  dispatch(setPlayerAnalyticsPlace(''));
}
