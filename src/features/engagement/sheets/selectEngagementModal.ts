import {type EngagementModalKind} from './EngagementModalOptions';

type Facts = {
  engagementModalAvailable: boolean;
  forceSpecificModal?: EngagementModalKind;
  notificationPermission: string | null;
  loggedIn: boolean;
  autoLoginInProgress: boolean;
  lastOpenedEngagementModal: EngagementModalKind | null;
  allowMultipleShowsPerSession: boolean;
};

/** Which sheet makes sense now. Where both do, they take turns. */
export function selectEngagementModal({
  engagementModalAvailable,
  forceSpecificModal,
  notificationPermission,
  loggedIn,
  autoLoginInProgress,
  lastOpenedEngagementModal,
  allowMultipleShowsPerSession,
}: Facts): EngagementModalKind | undefined {
  if (!engagementModalAvailable) return undefined;
  const canAskForPush = notificationPermission !== 'granted';
  if (forceSpecificModal === 'pushNotifications') return canAskForPush ? forceSpecificModal : undefined;

  const canAskForLogin = !loggedIn && !autoLoginInProgress;
  const isPushDue = canAskForPush && lastOpenedEngagementModal !== 'pushNotifications';
  if (isPushDue) return 'pushNotifications';
  if (canAskForLogin) return 'login';
  return canAskForPush && allowMultipleShowsPerSession ? 'pushNotifications' : undefined;
}
