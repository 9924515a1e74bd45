import {hapticFeedback} from './haptics';

/** One light tap, for most things that are pressed. */
export const hapticFeedbackLight = () => hapticFeedback('effectClick');
