import {dispatch, getState} from '#/core/store/appStore';
import {Navigation} from '#/navigation/Navigation';
import {Tabs} from '#/navigation/Navigators';
import {setHasClosedPlayerThisSession} from '#/state/app/appSlice';
import {selectorShouldOnCloseGoToHome} from '#/state/playback/playerSelectors';
import {setShouldOnCloseGoToHome} from '#/state/playback/playerSlice';

/** Nothing of the way to the player is left. The tabs are as the viewer left them, if there are any yet. */
export function goHome() {
  const home = {routeName: Tabs.ROOT, params: {screen: Tabs.HOME}} as const;
  if (Navigation.has(Tabs.ROOT)) Navigation.navigate(home);
  else Navigation.reset(home);
  dispatch(setShouldOnCloseGoToHome(false));
}

/** Back to where the player was opened from, or Home where there is no way back. */
export function leavePlayer() {
  dispatch(setHasClosedPlayerThisSession(true));
  if (Navigation.canGoBack() && !selectorShouldOnCloseGoToHome(getState())) Navigation.goBack();
  else goHome();
}
