import {type RootState} from '#/core/store/RootState';

import {isRunUsedUp, opensInAnyCase} from './startupModalRules';

export const selectorCurrentlyOpenStartupModal = (state: RootState) =>
  state.StartupModalManager.currentlyOpen;
export const selectorIsAnyManagedStartupModalOpen = (state: RootState) =>
  state.StartupModalManager.currentlyOpen !== null;
export const selectorIsStartupModalOpen = (name: string) => (state: RootState) =>
  state.StartupModalManager.currentlyOpen === name;
export const selectorAvailableModalKeys = (state: RootState) => state.StartupModalManager.availableModalKeys;
/** No launch modal shows and none will: other features may show their own prompts. */
export function selectorAreStartupModalsResolved({StartupModalManager: manager}: RootState) {
  const {shownSinceLaunchCounts: shown, canShowByModalExtraConditions: canShow} = manager;
  if (!manager.isInitialized || manager.currentlyOpen !== null) return false;
  if (manager.finalModalShownThisRun || isRunUsedUp(shown, manager.maxModalsPerRun)) return true;
  return manager.availableModalKeys.every(
    name =>
      canShow[name] === false || (shown[name] ?? 0) > 0 || (manager.isTakenByOther && !opensInAnyCase(name)),
  );
}
