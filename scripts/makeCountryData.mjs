/** Writes the table of countries that the phone screen chooses from, out of Node's own language data. */
import {writeFileSync} from 'node:fs';

import {getCountries} from 'libphonenumber-js';
import metadata from 'libphonenumber-js/metadata.min.json';

const LANGUAGES =
  'cs da de el en es et fi fr hr hu id it ja ko lt lv ms nl no pl pt ro sk sl sr sv th tr uk vi zh'.split(
    ' ',
  );
/** Regions with a dial code of their own that are no countries. */
const NO_COUNTRIES = ['AC', 'TA'];
/** Where a country's metadata says which area codes of a shared calling code are its own. */
const OWN_AREAS = 10;

const codes = getCountries()
  .filter(iso => !NO_COUNTRIES.includes(iso))
  .toSorted();
const nameIn = (language, iso) => new Intl.DisplayNames([language], {type: 'region'}).of(iso);
const languageOf = iso => new Intl.Locale(`und-${iso}`).maximize().language;
const allAreas = Array.from({length: 800}, (_, index) => String(index + 200));

const areasOf = iso => {
  const pattern = metadata.countries[iso][OWN_AREAS];
  return typeof pattern === 'string'
    ? allAreas.filter(area => new RegExp(`^(?:${pattern})$`).test(area))
    : [];
};
const northAmerican = metadata.country_calling_codes['1'];

const data = {
  codes: codes.join('|'),
  nativeNames: codes.map(iso => nameIn(languageOf(iso), iso)).join('|'),
  areaCodes: Object.fromEntries(
    codes
      .filter(iso => northAmerican.includes(iso))
      .map(iso => [iso, areasOf(iso)])
      .filter(([, areas]) => areas.length),
  ),
  names: Object.fromEntries(
    LANGUAGES.map(language => [language, codes.map(iso => nameIn(language, iso)).join('|')]),
  ),
};
writeFileSync(new URL('../src/platform/countries/countryData.json', import.meta.url), JSON.stringify(data));
