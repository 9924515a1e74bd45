import {type CountryCode, getCountryCallingCode, isSupportedCountry} from 'libphonenumber-js';

import {getCountryNames, getCountryTable, hasCountryNames} from '#/platform/countries/countries';

/** One row to choose from. A country with several dial codes has a row for each. */
export type CountryEntry = {
  iso: string;
  dialDigits: string;
  /** "+49", or "+1 809" where countries share a calling code. */
  dialDisplay: string;
  name: string;
  searchTokens: readonly [name: string, englishName: string, nativeName: string];
  flag: string;
  /** Its place in the table, whatever language the list is sorted for. */
  masterIndex: number;
};

const DEFAULT_REGION = 'US';
/** Numbers from there aren't taken. */
export const EXCLUDED_REGION = 'RU';

export const getCountryKey = ({iso, dialDigits}: CountryEntry) => `${iso}_${dialDigits}`;

/** Names are found without accents and in any case. */
const fold = (text: string) =>
  text
    .toLowerCase()
    .trim()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

const REGIONAL_INDICATOR = 127397;
const toFlag = (iso: string) =>
  String.fromCodePoint(...[...iso].map(letter => letter.charCodeAt(0) + REGIONAL_INDICATOR));

export function resolveDatasetLanguage(language = 'en') {
  const code = language.split('-')[0]!;
  return hasCountryNames(code) ? code : 'en';
}

let latest: {language: string; entries: readonly CountryEntry[]} | undefined;

/** Sorted by name in the given language. */
export function getPhoneCountries(language?: string) {
  const dataLanguage = resolveDatasetLanguage(language);
  if (latest?.language !== dataLanguage)
    latest = {language: dataLanguage, entries: buildEntries(dataLanguage)};
  return latest.entries;
}

function buildEntries(language: string): CountryEntry[] {
  const names = getCountryNames(language);
  const {compare} = new Intl.Collator(language);
  return getCountryTable()
    .filter(({iso}) => isSupportedCountry(iso) && iso !== EXCLUDED_REGION)
    .flatMap(({iso, englishName, nativeName, dialCodes}) => {
      const callingCode: string = getCountryCallingCode(iso as CountryCode);
      const own = dialCodes.filter(code => code.startsWith(callingCode));
      const name = names.get(iso) ?? englishName;
      return (own.length ? own : [callingCode]).map(dialDigits => ({
        iso,
        dialDigits,
        dialDisplay: `+${callingCode} ${dialDigits.slice(callingCode.length)}`.trim(),
        name,
        searchTokens: [fold(name), fold(englishName), fold(nativeName)] as const,
        flag: toFlag(iso),
      }));
    })
    .map((entry, masterIndex) => ({...entry, masterIndex}))
    .sort((one, other) => compare(one.name, other.name));
}

export function findDefaultCountry(entries: readonly CountryEntry[], region?: string | null) {
  const find = (code?: string) => entries.find(({iso}) => iso === code);
  return find(region?.toUpperCase()) ?? find(DEFAULT_REGION) ?? entries[0]!;
}

/** Those with the longest dial code that the digits begin with, in the table's order. */
function findByDialCode(digits: string, entries: readonly CountryEntry[]) {
  const candidates = entries.filter(({dialDigits}) => digits.startsWith(dialDigits));
  const longest = Math.max(...candidates.map(({dialDigits}) => dialDigits.length));
  return candidates
    .filter(({dialDigits}) => dialDigits.length === longest)
    .sort((one, other) => one.masterIndex - other.masterIndex);
}

/** The country of a typed dial code. Where several share it, the chosen one stays. */
export function detectCountryByCode(
  digits: string,
  current: CountryEntry | undefined,
  entries: readonly CountryEntry[],
) {
  const candidates = digits ? findByDialCode(digits, entries) : [];
  const isStill = candidates.some(entry => current && getCountryKey(entry) === getCountryKey(current));
  return isStill ? current : (candidates[0] ?? current);
}

export function filterCountries(entries: readonly CountryEntry[], search: string) {
  const text = search.trim();
  if (!text) return entries;
  const code = text.replace(/[\s+\-()]/g, '');
  if (/^\d+$/.test(code)) return entries.filter(({dialDigits}) => dialDigits.startsWith(code));
  const folded = fold(text);
  return entries.filter(({searchTokens}) => searchTokens.some(token => token.includes(folded)));
}

/** The country and the rest of a number that begins with "+". */
export function splitInternationalInput(text: string, entries: readonly CountryEntry[]) {
  const digits = text.trim().startsWith('+') ? text.replace(/\D/g, '') : '';
  const [country] = digits ? findByDialCode(digits, entries) : [];
  return country && {country, nationalDigits: digits.slice(country.dialDigits.length)};
}
