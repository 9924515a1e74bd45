import {type Store} from '@reduxjs/toolkit';

import {type RootState} from '#/core/store/RootState';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {type Unsubscribe} from '#/platform/signal';
import {selectorIsHomeTab} from '#/state/app/appSelectors';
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

import {type StartupModalEntry, type StartupModals} from './buildStartupModals';
import {isFullyReady, isRelaxedReady} from './startupReadiness';

/** Opens the launch modals one after another, each when the app is ready for it. */
export function runStartupModals(
  store: Store<RootState>,
  {modals, maxModalsPerRun}: StartupModals,
): Unsubscribe {
  const facts = {hasLeftHome: false};
  let cancelCheck: CancelTimer | undefined;

  /** Others wait until they know that no modal is going to open. */
  function publishEligibility() {
    const state = store.getState();
    const {canShowByModalExtraConditions: published, lifetimeShownCounts} = state.StartupModalManager;
    const sessionCounter = selectorSessionCounter(state);
    for (const modal of modals) {
      const {name, canShow} = modal;
      const lifetimeShownCount = lifetimeShownCounts[name] ?? 0;
      const isEligible =
        isPickableByRunRules(modal, {sessionCounter, lifetimeShownCount}) &&
        (canShow?.(state, facts) ?? true);
      if (published[name] !== isEligible) store.dispatch(setCanShowByExtraConditions({name, isEligible}));
    }
  }

  function openNext() {
    const state = store.getState();
    if (selectorIsAnyManagedStartupModalOpen(state)) return;
    const isReady = ({usesRelaxedReadiness}: StartupModalEntry) =>
      usesRelaxedReadiness ? isRelaxedReady(state) : isFullyReady(state);
    const next = pickActiveModal({
      ...state.StartupModalManager,
      modals: modals.filter(isReady),
      sessionCounter: selectorSessionCounter(state),
      maxModalsPerRun,
    });
    if (next) store.dispatch(openStartupModal({name: next.name, isFinal: next.isFinal}));
  }

  // Changes come in bursts: what counts is how things stand after them.
  function checkSoon() {
    facts.hasLeftHome ||= !selectorIsHomeTab(store.getState());
    cancelCheck ??= clock.after(0, () => {
      cancelCheck = undefined;
      publishEligibility();
      openNext();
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
