import {splitEarlyAccessTitle} from './splitEarlyAccessTitle';

test.each([
  // The text, and its accent, its rest and which comes first.
  ['<0>Early access</0> <1>And Exclusives</1>', 'Early access', 'And Exclusives', true],
  ['<1>Series in</1> <0>early access</0>', 'early access', 'Series in', false],
  ['Early access', 'Early access', '', true],
  ['<0>Early <1>access</1></0>', 'Early access', '', true],
  ['<2>Early access</2>', 'Early access', '', true],
])('%s', (text, accent, rest, isAccentFirst) => {
  expect(splitEarlyAccessTitle(text)).toEqual({accent, rest, isAccentFirst});
});
