import {getStartupModalsData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type LaunchModal} from '#/navigation/modals/LaunchModal';
import {EStartupModal} from '#/state/app/EStartupModal';
import {type StartupModalRow} from '#/state/app/startupModalRules';

/** A launch modal with the rules that remote configuration gives it. */
export type StartupModalEntry = LaunchModal & StartupModalRow & {isFinal?: boolean};

export type StartupModals = {modals: StartupModalEntry[]; maxModalsPerRun?: number};

const order = Object.values(EStartupModal);

/** The modals that remote configuration names take part, by its rules. */
export function buildStartupModals(registered: readonly LaunchModal[]): StartupModals {
  const {modals: rules, maxModalsPerSession} = getStartupModalsData();
  const unnamed = registered.filter(({name}) => !Object.hasOwn(rules, name));
  if (__DEV__ && unnamed.length)
    console.warn(`"startup_modals_data" names no ${unnamed.map(({name}) => name).join()}: they never open`);
  return {
    modals: registered
      .filter(modal => !unnamed.includes(modal) && (modal.isEnabled?.() ?? true))
      .map(modal => {
        const {priority, lifetimeShowLimit, sessionPeriodicity, isFinal} = rules[modal.name] ?? {};
        return {
          ...modal,
          priority: priority ?? Number.MAX_SAFE_INTEGER,
          lifetimeShowLimit: lifetimeShowLimit ?? undefined,
          sessionPeriodicity: sessionPeriodicity ?? undefined,
          isFinal: isFinal ?? undefined,
        };
      })
      .sort((one, other) => order.indexOf(one.name) - order.indexOf(other.name)),
    // Null says that none may open.
    maxModalsPerRun: maxModalsPerSession === null ? 0 : maxModalsPerSession,
  };
}
