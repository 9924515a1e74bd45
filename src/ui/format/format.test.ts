/*
 * Checks the number, capital and test id helpers, most of them against the language that i18next
 * has at the moment of the call. English is set up again before each test, so a language that one
 * row switches to doesn't leak into the next.
 */
import i18next from 'i18next';

import {setupI18n} from '#/core/languages/setupI18n';

import {capitalizeEveryFirstLetter} from './capitalizeEveryFirstLetter';
import {formatNumber} from './formatNumber';
import {formatNumberWithCommas} from './formatNumberWithCommas';
import {buildBookTestID} from './testIds';
import {toCapitals} from './toCapitals';

beforeEach(() => setupI18n('en'));

// A missing, empty or numeric 0 count reads as the fixed '149K', while the string '0' is taken as
// a number. The pairs around 999,950 guard the step between units: one less still reads 999.9K,
// but 999.95K would round to 1000K and becomes 1M. B is the largest unit, hence 1250B.
test.each([
  [undefined, '149K'],
  ['', '149K'],
  [0, '149K'],
  ['0', '0'],
  [999.5, '999.5'],
  [1000, '1K'],
  ['1500', '1.5K'],
  [999_949, '999.9K'],
  [999_950, '1M'],
  [999_949_999, '999.9M'],
  [999_950_000, '1B'],
  [1_250_000_000_000, '1250B'],
  ['many', 'NaN'],
])('a count of %p reads %s', (count, text) => expect(formatNumber(count)).toBe(text));

test.each([
  [undefined, '0'],
  ['', '0'],
  ['many', '0'],
  ['12.6', '13'],
  [1_000_000, '1,000,000'],
  [-1234.4, '-1,234'],
])('%p with commas reads %s', (value, text) => expect(formatNumberWithCommas(value)).toBe(text));

// Turkish raises i to a dotted İ, and Greek drops its accents in full capitals. Only the English
// row expects a capital on each word.
test.each([
  ['en', 'log in', 'LOG IN', 'Log In', '1,234,567', '1.2M'],
  ['de', 'später ansehen', 'SPÄTER ANSEHEN', 'Später ansehen', '1.234.567', '1,2M'],
  ['tr', 'izle ve bil', 'İZLE VE BİL', 'İzle ve bil', '1.234.567', '1,2M'],
  ['el', 'νωρίτερα εδώ', 'ΝΩΡΙΤΕΡΑ ΕΔΩ', 'Νωρίτερα εδώ', '1.234.567', '1,2M'],
])('capitals and numbers follow the language that is shown: %s', async (language, text, ...expected) => {
  await i18next.changeLanguage(language);
  const numbers = [formatNumberWithCommas(1_234_567), formatNumber(1_234_567)];
  expect([toCapitals(text), capitalizeEveryFirstLetter(text), ...numbers]).toEqual(expected);
});

test('the last card of a row has a test id of its own', () => {
  // The ids count from 1, so index 0 gives 'row_1', and index 1 of 2 is the last.
  expect([0, 1].map(index => buildBookTestID('row', index, 2))).toEqual(['row_1', 'row_last']);
  // With a count of 0 no index is the last one, so the number stays.
  expect(buildBookTestID('row', 0, 0)).toBe('row_1');
});
