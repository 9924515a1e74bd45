import {
  type CountryEntry,
  detectCountryByCode,
  filterCountries,
  findDefaultCountry,
  getCountryKey,
  getPhoneCountries,
  splitInternationalInput,
} from './countries';
import {buildE164, formatNationalDigits, isIncompleteNumber, isValidFullNumber} from './phoneNumbers';

const entries = getPhoneCountries('de-AT');
const find = (key: string) => entries.find(entry => getCountryKey(entry) === key)!;
const isosOf = (found: readonly CountryEntry[]) => found.map(({iso}) => iso);

test.each([
  ['+49 171 1234567', 'DE', '1711234567', '171 1234567'],
  ['+43 664 1234567', 'AT', '6641234567', '664 1234567'],
  ['+1 (809) 555-0123', 'DO', '5550123', '555 0123'],
  ['+44 7400 123456', 'GB', '7400123456', '7400 123456'],
  ['+33 6 12 34 56 78', 'FR', '612345678', '6 12 34 56 78'],
])('%s is a number of %s', (text, iso, nationalDigits, shown) => {
  const number = splitInternationalInput(text, entries)!;
  expect(number).toMatchObject({country: {iso}, nationalDigits});
  const {dialDigits} = number.country;
  expect(formatNationalDigits(nationalDigits, iso, dialDigits)).toBe(shown);
  expect(isValidFullNumber(buildE164(dialDigits, nationalDigits))).toBe(true);
  expect(isIncompleteNumber(buildE164(dialDigits, nationalDigits.slice(0, 3)))).toBe(true);
});

test('a number may be typed as at home', () => {
  expect(buildE164('49', '01711234567')).toBe('+491711234567');
  expect(formatNationalDigits('01711234567', 'DE')).toBe('0171 1234567');
});

test('a country is found by its name in several languages and by its code', () => {
  expect(isosOf(filterCountries(entries, ' osterr'))).toEqual(['AT']);
  expect(isosOf(filterCountries(entries, 'austria'))).toEqual(['AT']);
  expect(isosOf(filterCountries(entries, '(44)'))).toEqual(['GG', 'IM', 'JE', 'GB']);
  expect(filterCountries(entries, '+')).toEqual([]);
  expect(filterCountries(entries, '  ')).toBe(entries);
});

test('a typed code keeps the chosen country while it fits', () => {
  const canada = find('CA_1');
  expect(detectCountryByCode('1', canada, entries)).toBe(canada);
  expect(detectCountryByCode('1829', canada, entries)).toBe(find('DO_1829'));
  expect(detectCountryByCode('999', canada, entries)).toBe(canada);
});

test('the list starts at the country of the viewer', () => {
  expect(findDefaultCountry(entries, 'de').name).toBe('Deutschland');
  expect(findDefaultCountry(entries, 'xx').iso).toBe('US');
  expect(find('RU_7')).toBeUndefined();
  expect(isValidFullNumber('+79161234567')).toBe(false);
});
