import {Navigation} from '#/app/navigation/Navigation';
import {Tabs} from '#/app/navigation/Navigators';
import {setHasClosedPlayerThisSession} from '#/app/state/appSlice';
import {dispatch, getState} from '#/core/store/appStore';

import {selectorShouldOnCloseGoToHome} from '../state/playerSelectors';
import {setShouldOnCloseGoToHome} from '../state/playerSlice';

/** Back to where the player was opened from, or Home where there is no way back. */
export function leavePlayer() {
  dispatch(setHasClosedPlayerThisSession(true));
  if (Navigation.canGoBack() && !selectorShouldOnCloseGoToHome(getState())) return Navigation.goBack();
  Navigation.reset({routeName: Tabs.ROOT, params: {screen: Tabs.HOME}});
  dispatch(setShouldOnCloseGoToHome(false));
}
