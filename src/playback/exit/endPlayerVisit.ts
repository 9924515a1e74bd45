import {dispatch} from '#/core/store/appStore';
import {
  clearRecommendedSeries,
  setRecommendedSeriesModalHasAlreadyBeenShown,
} from '#/library/state/recommendedSeriesSlice';

import {setPlaybackSpeed, setPlayerAnalyticsPlace} from '../state/playerSlice';

/** What was meant for one visit of the player must not meet the next series. Every way out runs it. */
export function endPlayerVisit() {
  dispatch(setPlaybackSpeed(1));
  dispatch(clearRecommendedSeries());
  dispatch(setRecommendedSeriesModalHasAlreadyBeenShown(false));
  dispatch(setPlayerAnalyticsPlace(''));
}
