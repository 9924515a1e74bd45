import data from './countryData.json';

/** A country as phones see it. Names and codes come from the tables of the Unicode consortium. */
export type Country = {
  /** ISO 3166-1 alpha-2. */
  iso: string;
  englishName: string;
  nativeName: string;
  /** Digits. More than one, or longer than the calling code, where countries share a calling code by area. */
  dialCodes: readonly string[];
};

const NORTH_AMERICA = '1';

const isos = data.codes.split('|');
const names: Readonly<Record<string, string | undefined>> = data.names;
const areaCodes: Readonly<Record<string, readonly string[] | undefined>> = data.areaCodes;

export const hasCountryNames = (language: string) => names[language] !== undefined;

/** By ISO code; empty for a language that has none. */
export const getCountryNames = (language: string): ReadonlyMap<string, string> =>
  new Map(names[language]?.split('|').map((name, index) => [isos[index]!, name]));

/** In the order of their ISO codes. */
export function getCountryTable(): Country[] {
  const nativeNames = data.nativeNames.split('|');
  const englishNames = data.names.en.split('|');
  return isos.map((iso, index) => ({
    iso,
    englishName: englishNames[index]!,
    nativeName: nativeNames[index]!,
    dialCodes: (areaCodes[iso] ?? []).map(area => NORTH_AMERICA + area),
  }));
}
