import {type ComponentType} from 'react';

import {type RootState} from '#/core/store/RootState';
import {type EStartupModal} from '#/state/app/EStartupModal';
import {type StartupModalRow} from '#/state/app/startupModalRules';

/** What a condition may want to know beside the store. */
export type LaunchFacts = {
  /** The viewer has been on another tab in this run. */
  hasLeftHome: boolean;
};

export type StartupModalCondition = (state: RootState, facts: LaunchFacts) => boolean;

export type StartupModalRegistration = {
  name: EStartupModal;
  /** Shows itself while the manager names it as the open modal, and reports its closing with `closeStartupModal`. */
  component: ComponentType;
  /** Asked once in a run. */
  isEnabled?: () => boolean;
  /** Whether the modal makes sense now. */
  canShow?: StartupModalCondition;
  /** Needs neither the recent series nor a launch that landed on Home. */
  usesRelaxedReadiness?: boolean;
};

/** A registered modal with the rules that remote configuration gives it. */
export type StartupModalEntry = StartupModalRegistration & StartupModalRow & {isFinal?: boolean};
