import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {selectorNotificationPermission} from '#/state/app/appSelectors';
import {selectorAutoLoginInProgress, selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';
import {
  selectorLastEngagementModalOpenedSession,
  selectorLastOpenedEngagementModal,
  selectorSessionCounter,
} from '#/state/profile/userSelectors';
import {setLastEngagementModalOpenedSession, setLastOpenedEngagementModal} from '#/state/profile/userSlice';

import {type EngagementModalKind, type EngagementModalOptions} from './EngagementModalOptions';
import {engagementModals} from './engagementModals';
import {selectEngagementModal} from './selectEngagementModal';

type Choice = {
  /** No other makes sense at this place. */
  forceSpecificModal?: EngagementModalKind;
  /** For what the viewer asked for: without it one sheet a session is enough. */
  allowMultipleShowsPerSession?: boolean;
};

const select = (
  state: RootState,
  {forceSpecificModal, allowMultipleShowsPerSession = false}: Choice,
): EngagementModalKind | undefined =>
  selectEngagementModal({
    engagementModalAvailable:
      !selectorIsHorizontalFormat(state) &&
      (allowMultipleShowsPerSession ||
        selectorSessionCounter(state) !== selectorLastEngagementModalOpenedSession(state)),
    forceSpecificModal,
    allowMultipleShowsPerSession,
    notificationPermission: selectorNotificationPermission(state),
    loggedIn: selectorLoggedIn(state),
    autoLoginInProgress: selectorAutoLoginInProgress(state),
    lastOpenedEngagementModal: selectorLastOpenedEngagementModal(state),
  });

/** Opens the sheet that makes sense for this viewer, if one does. */
export function useEngagementModal(choice: Choice = {}) {
  return {
    shouldOpenEngagementModal: useAppSelector(state => select(state, choice) !== undefined),
    /** Tells whether one opened. */
    openEngagementModal(options: EngagementModalOptions): boolean {
      const kind = select(getState(), choice);
      if (!kind) return false;
      const {openLoginModal, openPushNotificationsModal} = engagementModals;
      const isOpen = kind === 'login' ? openLoginModal(options) : openPushNotificationsModal(options);
      if (!isOpen) return false;
      dispatch(setLastOpenedEngagementModal(kind));
      if (!choice.allowMultipleShowsPerSession)
        dispatch(setLastEngagementModalOpenedSession(selectorSessionCounter(getState())));
      return true;
    },
  };
}
