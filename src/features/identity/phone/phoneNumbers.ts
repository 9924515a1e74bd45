import {
  AsYouType,
  type CountryCode,
  getCountryCallingCode,
  parsePhoneNumberFromString,
  validatePhoneNumberLength,
} from 'libphonenumber-js';

import {EXCLUDED_REGION} from './countries';

/** Of a whole number, its dial code included. */
export const E164_MAX_DIGITS = 15;

/** Viewers also type the zero that a number has at home: it goes once the number is whole. */
export function buildE164(dialDigits: string, nationalDigits: string) {
  const typed = `+${dialDigits}${nationalDigits}`;
  const number = parsePhoneNumberFromString(typed);
  return number?.isValid() ? number.number : typed;
}

export function isValidFullNumber(fullNumber: string) {
  const number = parsePhoneNumberFromString(fullNumber);
  return Boolean(number?.isValid()) && number?.country !== EXCLUDED_REGION;
}

export const isIncompleteNumber = (fullNumber: string) =>
  validatePhoneNumberLength(fullNumber) === 'TOO_SHORT';

export const formatFullNumber = (fullNumber: string) =>
  parsePhoneNumberFromString(fullNumber)?.formatInternational() ?? fullNumber;

/** Groups what follows the dial code, as the country does; without the zero of home as others do. */
export function formatNationalDigits(
  digits: string,
  iso: string,
  dialDigits: string = getCountryCallingCode(iso as CountryCode),
) {
  if (!digits) return '';
  const isWholeNationally = dialDigits === getCountryCallingCode(iso as CountryCode);
  const national = new AsYouType(iso as CountryCode).input(digits);
  if (isWholeNationally && national !== digits) return national;
  const international = new AsYouType().input(`+${dialDigits}${digits}`);
  return international.replace(new RegExp(`^\\+(?:\\D*\\d){${dialDigits.length}}\\D*`), '');
}
