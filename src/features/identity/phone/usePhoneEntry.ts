import {useState} from 'react';
import {useTranslation} from 'react-i18next';

import {useAppSelector} from '#/core/store/hooks';
import {selectorCountry, selectorMessagingConsents} from '#/state/profile/userSelectors';

import {
  type CountryEntry,
  detectCountryByCode,
  findDefaultCountry,
  getCountryKey,
  getPhoneCountries,
  splitInternationalInput,
} from './countries';
import {
  buildE164,
  E164_MAX_DIGITS,
  formatNationalDigits,
  isIncompleteNumber,
  isValidFullNumber,
} from './phoneNumbers';

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The number as it is typed, with its country and the two consents. */
export function usePhoneEntry() {
  const entries = getPhoneCountries(useTranslation().i18n.language);
  // The viewer's country may be found out while the screen is open.
  const defaultCountry = findDefaultCountry(entries, useAppSelector(selectorCountry));
  const [chosen, setChosen] = useState<CountryEntry>();
  const country = chosen ?? defaultCountry;
  /** As typed; until then it is that of the country. */
  const [typedDialDigits, setTypedDialDigits] = useState<string>();
  const dialDigits = typedDialDigits ?? country.dialDigits;
  const [nationalDigits, setNationalDigits] = useState('');
  const [isServerInvalid, setIsServerInvalid] = useState(false);
  const [consents, setConsents] = useState(useAppSelector(selectorMessagingConsents));

  const nationalText = formatNationalDigits(nationalDigits, country.iso, country.dialDigits);
  const fullNumber = buildE164(dialDigits, nationalDigits);

  function keepNational(digits: string, dialLength: number) {
    setNationalDigits(digits.slice(0, E164_MAX_DIGITS - dialLength));
    setIsServerInvalid(false);
  }
  function chooseCountry(entry: CountryEntry) {
    setChosen(entry);
    setTypedDialDigits(undefined);
    keepNational(nationalDigits, entry.dialDigits.length);
  }

  return {
    entries,
    country,
    isDefaultCountry: getCountryKey(country) === getCountryKey(defaultCountry),
    dialDigits,
    nationalText,
    fullNumber,
    isValid: isValidFullNumber(fullNumber) && !isServerInvalid,
    /** Worth telling: the number is as long as it gets, and still none. */
    hasError:
      isServerInvalid ||
      (nationalDigits !== '' && !isIncompleteNumber(fullNumber) && !isValidFullNumber(fullNumber)),
    consents,
    chooseCountry,
    setServerInvalid: () => setIsServerInvalid(true),
    toggleConsent: (channel: keyof typeof consents) =>
      setConsents({...consents, [channel]: !consents[channel]}),
    changeDialCode(text: string) {
      const digits = digitsOf(text).slice(0, 4);
      setChosen(detectCountryByCode(digits, country, entries));
      setTypedDialDigits(digits);
      keepNational(nationalDigits, digits.length);
    },
    changeNationalText(text: string) {
      const international = splitInternationalInput(text, entries);
      if (international) {
        setChosen(international.country);
        setTypedDialDigits(undefined);
        keepNational(international.nationalDigits, international.country.dialDigits.length);
        return;
      }
      const digits = digitsOf(text);
      // A sign of the formatting was deleted: the digit before it is meant.
      const isSignDeleted = digits === nationalDigits && text.length < nationalText.length;
      keepNational(isSignDeleted ? digits.slice(0, -1) : digits, dialDigits.length);
    },
  };
}
