import {type TranslationKey} from '#/translations/TranslationKey';

const rule = <Value>(value: Value, message: TranslationKey) => ({value, message});

const EMAIL =
  /^(?:[^\s<>()[\]\\.,;:@"]+(?:\.[^\s<>()[\]\\.,;:@"]+)*|".+")@(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})$/i;

export const SHORTEST_PASSWORD = 6;

/** For the e-mail and password fields of all forms. */
export const emailValidation = {
  required: rule(true, 'invalidEmail'),
  pattern: rule(EMAIL, 'invalidEmail'),
};
export const passwordValidation = {
  required: rule(true, 'invalidPassword'),
  minLength: rule(SHORTEST_PASSWORD, 'invalidPassword'),
};
