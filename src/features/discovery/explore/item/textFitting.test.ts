import {clampDescription} from './clampDescription';
import {fitBadgesToWidth} from './fitBadgesToWidth';

// Every character is 10 wide.
const linesOf = (...texts: string[]) =>
  texts.map(text => ({text, width: 10 * text.replace('\n', '').length}));
const clamp = (texts: string[], options = {}) =>
  clampDescription({
    lines: linesOf(...texts),
    maxLines: 2,
    availableWidth: 200,
    tailWidth: 50,
    alwaysShowsTail: false,
    ...options,
  });

test.each([
  ['no text', [], {}, '', false],
  ['a text that fits', ['one two ', 'three '], {}, 'one two three', false],
  ['a full last line gives way to the tail', ['a', '12345678901234567890', 'x'], {}, 'a1234567890123', true],
  ['a short last line takes more', ['a', 'bbbbb ', 'ccccccccccccccccccc'], {}, 'abbbbb ccccc', true],
  ['but not across a break', ['a', 'bbbbb\n', 'ccc'], {}, 'abbbbb', true],
  [
    'a tail behind the whole text',
    ['a', '12345678901234567890'],
    {alwaysShowsTail: true},
    'a1234567890123',
    true,
  ],
])('%s', (_, texts, options, text, isTruncated) => {
  expect(clamp(texts, options)).toEqual({text, isTruncated});
});

test('badges fill a row from the front and none is skipped', () => {
  const metrics = {charWidth: 5, gap: 8, compactPadding: 10, pillPadding: 20, arrowWidth: 12};
  const badge = (label: string, compact = false, hasArrow = !compact) => ({label, compact, hasArrow});
  const row = [badge('New', true), badge('Mafia'), badge('Billionaire'), badge('Ex')];
  const fit = (width: number) => fitBadgesToWidth(row, width, metrics).map(({label}) => label);
  // 25, then 57 and 87 wide, each after a gap of 8.
  expect([fit(24), fit(25), fit(89), fit(90), fit(184)].map(({length}) => length)).toEqual([0, 1, 1, 2, 2]);
  const fitsWide = (width: number) => fitBadgesToWidth([badge('億万長者', true)], width, metrics).length;
  expect([fitsWide(49), fitsWide(50)]).toEqual([0, 1]);
});
