import {type ComponentType} from 'react';

import {type RootState} from '#/core/store/RootState';
import {type EStartupModal} from '#/state/app/EStartupModal';

/** What a condition may want to know beside the store. */
export type LaunchFacts = {
  /** The viewer has been on another tab in this run. */
  hasLeftHome: boolean;
};

/** What has to hold, by a name that the testers' log can tell. */
export type LaunchConditions = Readonly<Record<string, (state: RootState, facts: LaunchFacts) => boolean>>;

/** The name of the first one that doesn't hold. Put what costs time last. */
export const findUnmetCondition = (conditions: LaunchConditions, state: RootState, facts: LaunchFacts) =>
  Object.keys(conditions).find(name => !conditions[name]!(state, facts));

export type LaunchModalProps = {
  isOpen: boolean;
  /** To be called when it has closed, whoever closed it. After a final one no other opens in this run. */
  onClose: (end?: {isFinal?: boolean}) => void;
};

/**
 * One that the app shows by itself after its start. When it may open, remote configuration says
 * ("startup_modals_data"); one that isn't named there never does.
 */
export type LaunchModal = {
  name: EStartupModal;
  /** A lazy one is loaded when it first opens. */
  component: ComponentType<LaunchModalProps>;
  /** Asked once in a run. */
  isEnabled?: () => boolean;
  /** When the modal makes sense. */
  conditions?: LaunchConditions;
  /** Needs neither the recent series nor a launch that landed on Home. */
  usesRelaxedReadiness?: boolean;
};
