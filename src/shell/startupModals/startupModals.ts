import {type StartupModalRegistration} from './StartupModalEntry';

/** The modals that may open at launch. Among equal priorities the first one here opens first. */
export const startupModals: readonly StartupModalRegistration[] = [];
