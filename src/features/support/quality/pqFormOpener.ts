import {enablePqForm} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {dispatch, getState} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {ACE_EXIT_ANIMATION_DELAY_MS} from '#/navigation/tabs/tabTransition';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {
  selectorCurrentTab,
  selectorHasStartedPlaybackThisSession,
  selectorIsAllServicesInitialized,
  selectorIsHomeTab,
  selectorIsOpenedFromDeepLink,
  selectorIsRemoteConfigInit,
  selectorPqFormPendingCrmSource,
  selectorPqFormPendingCrmTrigger,
} from '#/state/app/appSelectors';
import {clearPqFormPendingCrm, setIsPqFormOpenPending, setPqFormPendingCrm} from '#/state/app/appSlice';
import {EStartupModal} from '#/state/app/EStartupModal';
import {selectorIsCovered} from '#/state/app/layers';
import {selectorIsModalVisibleByName, selectorScreenInView} from '#/state/app/modalsSelectors';
import {openModal} from '#/state/app/modalsSlice';
import {selectorCurrentlyOpenStartupModal} from '#/state/app/startupModalManagerSelectors';
import {closeStartupModal, endStartupModals} from '#/state/app/startupModalManagerSlice';
import {selectorWatchHistoryIds} from '#/state/library/watchHistorySelectors';
import {
  selecterConversionData,
  selectorPqFormAnswered,
  selectorPqFormFiredTriggers,
  selectorPqFormLastShownSession,
  selectorPqSupportEligibleAt,
  selectorPqSupportShownAt,
  selectorSessionCounter,
  selectorUser,
} from '#/state/profile/userSelectors';
import {
  setPqFormLastShownSession,
  setPqFormShownCounter,
  setPqFormTriggerFired,
} from '#/state/profile/userSlice';
import {selectorServerTimeStamp} from '#/state/rewards/rewardsSelectors';

import {logPq} from './logPq';
import {EPqTrigger, type PqOpening} from './PqOpening';
import {updatePqSupportState} from './pqSupportState';
import {resolveDueTrigger} from './resolveDueTrigger';

export const selectIsPqFormOpen = selectorIsModalVisibleByName(EGlobalModals.PqSatisfactionModal);

/** It takes the place of an open launch modal, but for the terms: they have to be answered. */
const GIVES_WAY: string[] = Object.values(EStartupModal).filter(
  name => name !== EStartupModal.UpdatedTermsOfUse,
);
export const selectIsHomeCovered = selectorIsCovered('home', [
  EGlobalModals.PqSatisfactionModal,
  ...GIVES_WAY,
]);

export const selectHasWatched = (state: RootState) =>
  selectorHasStartedPlaybackThisSession(state) || selectorWatchHistoryIds(state).length > 0;

type Obstacle = 'form' | 'tab' | 'player' | 'layer';

/** What keeps the form from opening over Home right now. */
function findObstacle(state: RootState): Obstacle | undefined {
  const pendingCrmTrigger = selectorPqFormPendingCrmTrigger(state);
  if (selectIsPqFormOpen(state)) {
    logPq('skip: modal already open', {pendingCrmTrigger});
    return 'form';
  }
  if (!selectorIsHomeTab(state)) {
    logPq('skip: not on Home tab', {currentTab: selectorCurrentTab(state), pendingCrmTrigger});
    return 'tab';
  }
  if (selectorScreenInView(state) === 'player') {
    logPq('skip: player/series stack on top', {pendingCrmTrigger});
    return 'player';
  }
  if (selectIsHomeCovered(state)) {
    logPq('skip: something else is in front', {pendingCrmTrigger});
    return 'layer';
  }
  return undefined;
}

/** Opens the form when it is due. */
export class PqFormOpener {
  /** It opened the form, or is about to. */
  private hasOpened = false;
  private isAfterPlayer = false;
  private cancelOpening: CancelTimer | undefined;

  check() {
    const state = getState();
    const isRemoteConfigInit = selectorIsRemoteConfigInit(state);
    const isAllServicesInitialized = selectorIsAllServicesInitialized(state);
    const crmTrigger = selectorPqFormPendingCrmTrigger(state) as EPqTrigger | null;
    const crmSource = selectorPqFormPendingCrmSource(state) as PqOpening['source'] | null;
    if (!isRemoteConfigInit || !isAllServicesInitialized) {
      const details = {isAllServicesInitialized, isRemoteConfigInit, pendingCrmTrigger: crmTrigger};
      return logPq('skip: services not ready', details);
    }
    const obstacle = findObstacle(state);
    if (obstacle === 'player') this.isAfterPlayer = true;
    if (obstacle === 'form' && crmTrigger) dispatch(clearPqFormPendingCrm());
    if (obstacle) return;

    if (crmTrigger) {
      dispatch(clearPqFormPendingCrm());
      logPq('crm: consumed pending trigger', {crmTrigger, pendingCrmSource: crmSource});
    }
    if (!enablePqForm()) return logPq('skip: enable_pq_form is off', {crmTrigger});
    if (crmTrigger) this.openForCampaign(state, crmTrigger, crmSource ?? undefined);
    else this.openIfDue(state);
  }

  /** The form isn't open any more. */
  forget() {
    if (!this.cancelOpening) this.hasOpened = false;
  }

  stop() {
    this.cancelOpening?.();
    this.cancelOpening = undefined;
    this.hasOpened = false;
    dispatch(setIsPqFormOpenPending(false));
  }

  /** A message may ask whatever was answered or shown before, but each only once. */
  private openForCampaign(state: RootState, crmTrigger: EPqTrigger, source: PqOpening['source']) {
    const firedTriggers = selectorPqFormFiredTriggers(state);
    if (firedTriggers.includes(crmTrigger))
      return logPq('crm: skip — this campaign already opened the form once', {crmTrigger, firedTriggers});
    logPq('crm: opening', {crmTrigger, delayedAfterPlayer: this.isAfterPlayer});
    this.open({place: 'deeplink', trigger: crmTrigger, ...(source && {source})});
  }

  private openIfDue(state: RootState) {
    if (isLedByLink(state)) return logPq('skip: a link leads elsewhere', {});
    const firedTriggers = selectorPqFormFiredTriggers(state);
    const sessionCounter = selectorSessionCounter(state);
    const lastShownSession = selectorPqFormLastShownSession(state);
    if (this.hasOpened || lastShownSession === sessionCounter) {
      const details = {hasOpened: this.hasOpened, lastShownSession, sessionCounter};
      return logPq('skip: already shown this session', details);
    }

    const now = getNow(state);
    const supportEligibleAt = selectorPqSupportEligibleAt(state) ?? null;
    const supportShownAt = selectorPqSupportShownAt(state) ?? null;
    const isSupportClosedDue =
      supportShownAt === null &&
      supportEligibleAt !== null &&
      supportEligibleAt <= now &&
      !firedTriggers.includes(EPqTrigger.SupportClosed);
    if (selectorPqFormAnswered(state) && !isSupportClosedDue)
      return logPq('skip: already answered', {isSupportClosedDue, supportEligibleAt, supportShownAt});

    const dueTrigger = isSupportClosedDue
      ? EPqTrigger.SupportClosed
      : resolveDueTrigger({firedTriggers, sessionCounter, hasWatched: selectHasWatched(state)});
    const details = {dueTrigger, firedTriggers, isSupportClosedDue, now, sessionCounter};
    logPq(dueTrigger ? 'resolved due trigger' : 'skip: nothing due', details);
    if (dueTrigger) this.open({place: 'home', trigger: dueTrigger});
  }

  private open(opening: PqOpening) {
    this.hasOpened = true;
    if (!this.isAfterPlayer) return openForm(opening);

    this.isAfterPlayer = false;
    this.cancelOpening?.();
    dispatch(setIsPqFormOpenPending(true));
    this.cancelOpening = clock.after(ACE_EXIT_ANIMATION_DELAY_MS, () => {
      this.cancelOpening = undefined;
      // The viewer may have gone on meanwhile: then it waits for the next time.
      if (findObstacle(getState())) this.putBack(opening);
      else openForm(opening);
      dispatch(setIsPqFormOpenPending(false));
    });
  }

  private putBack({place, trigger, source}: PqOpening) {
    this.hasOpened = false;
    if (place === 'deeplink') dispatch(setPqFormPendingCrm({trigger, source: source ?? ''}));
  }
}

/** Such a viewer came for something else. */
function isLedByLink(state: RootState) {
  const {series_id, deepLinkSeriesKey, screen} = selecterConversionData(state) ?? {};
  return selectorIsOpenedFromDeepLink(state) || Boolean(series_id || deepLinkSeriesKey || screen);
}

const getNow = (state: RootState) => selectorServerTimeStamp(state) ?? clock.now();

function openForm(opening: PqOpening) {
  const state = getState();
  const {trigger, source = null} = opening;
  const sessionCounter = selectorSessionCounter(state);
  const userId = selectorUser(state)?.userId;
  dispatch(setPqFormTriggerFired(trigger));
  dispatch(setPqFormLastShownSession(sessionCounter));
  dispatch(setPqFormShownCounter(state.User.pqFormShownCounter + 1));
  const launchModal = selectorCurrentlyOpenStartupModal(state);
  if (launchModal && GIVES_WAY.includes(launchModal)) dispatch(closeStartupModal({name: launchModal}));
  if (opening.place === 'home') dispatch(endStartupModals());
  if (trigger === EPqTrigger.SupportClosed && userId)
    void dispatch(updatePqSupportState({userId, state: {shownAt: getNow(state)}}));
  logPq('openModal dispatched', {isCrmTap: opening.place === 'deeplink', sessionCounter, source, trigger});
  dispatch(openModal({name: EGlobalModals.PqSatisfactionModal, data: opening}));
}
