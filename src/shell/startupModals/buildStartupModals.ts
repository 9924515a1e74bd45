import {getStartupModalsData} from '#/analytics/remoteConfig/remoteConfigGetters';

import {type StartupModalEntry, type StartupModalRegistration} from './StartupModalEntry';

export type StartupModals = {modals: StartupModalEntry[]; maxModalsPerRun?: number};

/** The modals that remote configuration names take part, by its rules. */
export function buildStartupModals(registered: readonly StartupModalRegistration[]): StartupModals {
  const {modals: rules, maxModalsPerSession} = getStartupModalsData();
  return {
    modals: registered
      .filter(({name, isEnabled}) => Object.hasOwn(rules, name) && (isEnabled?.() ?? true))
      .map(modal => {
        const {priority, lifetimeShowLimit, sessionPeriodicity, isFinal} = rules[modal.name] ?? {};
        return {
          ...modal,
          priority: priority ?? Number.MAX_SAFE_INTEGER,
          lifetimeShowLimit: lifetimeShowLimit ?? undefined,
          sessionPeriodicity: sessionPeriodicity ?? undefined,
          isFinal: isFinal ?? undefined,
        };
      }),
    // Null says that none may open.
    maxModalsPerRun: maxModalsPerSession === null ? 0 : maxModalsPerSession,
  };
}
