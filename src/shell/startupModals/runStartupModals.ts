import {type Store} from '@reduxjs/toolkit';

import {writeTesterLog} from '#/analytics/writeTesterLog';
import {type RootState} from '#/core/store/RootState';
import {findUnmetCondition} from '#/navigation/modals/LaunchModal';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {type Unsubscribe} from '#/platform/signal';
import {selectorIsHomeTab} from '#/state/app/appSelectors';
import {EStartupModal} from '#/state/app/EStartupModal';
import {selectorCover} from '#/state/app/layers';
import {selectorIsAnyManagedStartupModalOpen} from '#/state/app/startupModalManagerSelectors';
import {
  clearCanShowByExtraConditions,
  openStartupModal,
  setAvailableModalKeys,
  setCanShowByExtraConditions,
  setMaxModalsPerRun,
} from '#/state/app/startupModalManagerSlice';
import {isPickableByRunRules, pickActiveModal} from '#/state/app/startupModalRules';
import {selectorSessionCounter} from '#/state/profile/userSelectors';
import {selectorCheatsEnabled} from '#/state/qa/cheatsSelectors';

import {type StartupModalEntry, type StartupModals} from './buildStartupModals';
import {fullReadiness, relaxedReadiness} from './startupReadiness';

const selectCoverOfHome = selectorCover('home', Object.values(EStartupModal));

/** Opens the launch modals one after another, each when the app is ready for it. */
export function runStartupModals(
  store: Store<RootState>,
  {modals, maxModalsPerRun}: StartupModals,
): Unsubscribe {
  const facts = {hasLeftHome: false};
  const told: Partial<Record<string, string>> = {};
  let cancelCheck: CancelTimer | undefined;

  /** What keeps a modal back, whatever else happens on the screen. */
  function findObstacle(modal: StartupModalEntry, state: RootState) {
    const lifetimeShownCount = state.StartupModalManager.lifetimeShownCounts[modal.name] ?? 0;
    const sessionCounter = selectorSessionCounter(state);
    if (!isPickableByRunRules(modal, {sessionCounter, lifetimeShownCount}))
      return '"startup_modals_data" allows it in this session';
    return findUnmetCondition(modal.conditions ?? {}, state, facts);
  }

  const findDelay = ({usesRelaxedReadiness}: StartupModalEntry, state: RootState) =>
    findUnmetCondition(usesRelaxedReadiness ? relaxedReadiness : fullReadiness, state, facts);

  /** Others wait until they know that no modal is going to open. */
  function publishEligibility() {
    const state = store.getState();
    const {canShowByModalExtraConditions: published} = state.StartupModalManager;
    for (const modal of modals) {
      const {name} = modal;
      const isEligible = findObstacle(modal, state) === undefined;
      if (published[name] !== isEligible) store.dispatch(setCanShowByExtraConditions({name, isEligible}));
    }
  }

  function openNext() {
    const state = store.getState();
    if (selectorIsAnyManagedStartupModalOpen(state)) return;
    const next = pickActiveModal({
      ...state.StartupModalManager,
      modals: modals.filter(modal => !findDelay(modal, state)),
      sessionCounter: selectorSessionCounter(state),
      maxModalsPerRun,
    });
    if (next) store.dispatch(openStartupModal({name: next.name, isFinal: next.isFinal}));
  }

  /** What each modal waits for, and what is in front of Home, whenever that changes. */
  function tellTesters() {
    const state = store.getState();
    if (!selectorCheatsEnabled(state)) return;
    const tell = (topic: string, news: string) => {
      if (told[topic] !== news) writeTesterLog(() => `[prompts] ${topic} ${news}`);
      told[topic] = news;
    };
    tell('In front of Home:', selectCoverOfHome(state) ?? 'nothing');
    for (const modal of modals) {
      const obstacle = findObstacle(modal, state) ?? findDelay(modal, state) ?? 'its turn has come';
      const wasShown = state.StartupModalManager.shownSinceLaunchCounts[modal.name];
      tell(modal.name, wasShown ? 'was shown' : `waits until ${obstacle}`);
    }
  }

  // Changes come in bursts: what counts is how things stand after them.
  function checkSoon() {
    facts.hasLeftHome ||= !selectorIsHomeTab(store.getState());
    cancelCheck ??= clock.after(0, () => {
      cancelCheck = undefined;
      publishEligibility();
      openNext();
      tellTesters();
    });
  }

  store.dispatch(setMaxModalsPerRun(maxModalsPerRun));
  store.dispatch(setAvailableModalKeys(modals.map(({name}) => name)));
  const stopWatching = store.subscribe(checkSoon);
  checkSoon();

  return () => {
    stopWatching();
    cancelCheck?.();
    for (const {name} of modals) store.dispatch(clearCanShowByExtraConditions({name}));
  };
}
