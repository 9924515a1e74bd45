import {haptics, type HapticType} from './haptics';

/** One light tap, for most things that are pressed. */
export const hapticFeedbackLight = () => haptics.trigger('effectClick');

export const hapticFeedback = (type: HapticType) => haptics.trigger(type);
