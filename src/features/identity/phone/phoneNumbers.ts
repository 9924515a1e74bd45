import {
  AsYouType,
  type CountryCode,
  parsePhoneNumberFromString,
  validatePhoneNumberLength,
} from 'libphonenumber-js';

import {EXCLUDED_REGION} from './countries';

/** Of a whole number, its dial code included. */
export const E164_MAX_DIGITS = 15;

export const buildE164 = (dialDigits: string, nationalDigits: string) => `+${dialDigits}${nationalDigits}`;

export function isValidFullNumber(fullNumber: string) {
  const number = parsePhoneNumberFromString(fullNumber);
  return Boolean(number?.isValid()) && number?.country !== EXCLUDED_REGION;
}

export const isIncompleteNumber = (fullNumber: string) =>
  validatePhoneNumberLength(fullNumber) === 'TOO_SHORT';

export const formatNationalDigits = (digits: string, iso: string) =>
  digits && new AsYouType(iso as CountryCode).input(digits);
