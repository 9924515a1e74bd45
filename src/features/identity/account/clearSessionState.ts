import {type AppDispatch} from '#/core/store/RootState';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {setHomeReqComplete, setIsAppRerendering, setReqComplete} from '#/state/app/appSlice';
import {clearSeriesReducer} from '#/state/catalogue/seriesSlice';
import {setBannerVideoMuted} from '#/state/home/mainScreenSlice';
import {setLoggedIn} from '#/state/identity/authSlice';
import {clearSavedReducer} from '#/state/library/savedSlice';
import {clearWatchHistoryReducer} from '#/state/library/watchHistorySlice';
import {clearUserReducer} from '#/state/profile/accountActions';
import {setUser} from '#/state/profile/userSlice';
import {clearRewardsReducer} from '#/state/rewards/rewardsSlice';

/** Forgets the account on this device and starts the app anew. */
export const clearSessionState = () => (dispatch: AppDispatch) => {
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
  deviceEvents.emit('rerenderApp');
};
