/*
 * Sends only the first character through toCapitals and keeps the rest as it is.
 */
import {toCapitals} from './toCapitals';

export const capitalizeFirstLetter = (text: string) => toCapitals(text.charAt(0)) + text.slice(1);
