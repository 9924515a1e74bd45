import {formatReleaseDay} from './formatReleaseDay';

test.each([
  ['2027-03-05', 'en', 'March 5'],
  ['2027-03-05', 'de', '5. März'],
  ['stayTuned', 'en', undefined],
  ['', 'en', undefined],
])('%s in %s', (releaseDate, language, text) => {
  expect(formatReleaseDay(releaseDate, language)).toBe(text);
});
