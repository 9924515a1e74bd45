/*
 * Empties the account's parts of the store one after another, resets the flags of finished
 * requests and then asks for a rebuild of the screens. The dispatches come first and the event
 * last.
 */
import {setHomeReqComplete, setIsAppRerendering, setReqComplete} from '#/app/state/appSlice';
import {clearSeriesReducer} from '#/catalogue/state/seriesSlice';
import {clearRewardsReducer} from '#/core/state/rewardsSlice';
import {type AppDispatch} from '#/core/store/RootState';
import {setBannerVideoMuted} from '#/home/state/mainScreenSlice';
import {setLoggedIn} from '#/identity/state/authSlice';
import {clearSavedReducer} from '#/library/state/savedSlice';
import {clearWatchHistoryReducer} from '#/library/state/watchHistorySlice';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';

import {clearUserReducer} from '../state/accountActions';
import {setUser} from '../state/userSlice';

/** Forgets the account on this device and starts the app anew. */
export const clearSessionState = () => (dispatch: AppDispatch) => {
  // Raised before anything is cleared, so that screens still mounted can tell a restart from
  // ordinary changes. It isn't lowered here.
  dispatch(setIsAppRerendering(true));
  dispatch(setUser(null));
  dispatch(clearUserReducer());
  dispatch(clearRewardsReducer());
  dispatch(clearSeriesReducer());
  dispatch(clearSavedReducer());
  dispatch(clearWatchHistoryReducer());
  dispatch(setLoggedIn(false));
  dispatch(setReqComplete(false));
  dispatch(setHomeReqComplete(false));
  dispatch(setBannerVideoMuted(true));
  // `App` answers this event with a new key; sent earlier, the new screens could start from the
  // old account's data.
  deviceEvents.emit('rerenderApp');
};
