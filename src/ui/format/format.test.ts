import {formatNumber} from './formatNumber';
import {formatNumberWithCommas} from './formatNumberWithCommas';
import {buildBookTestID} from './testIds';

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

test('the last card of a row has a test id of its own', () => {
  expect([0, 1].map(index => buildBookTestID('row', index, 2))).toEqual(['row_1', 'row_last']);
  expect(buildBookTestID('row', 0, 0)).toBe('row_1');
});
