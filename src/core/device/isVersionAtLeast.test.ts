import {isVersionAtLeast} from './isVersionAtLeast';

test.each([
  ['16.4', true],
  ['16.3.9', false],
  ['17', true],
  ['16', false],
  ['16.', false],
  ['16.4.beta', true],
  ['beta', false],
])('%s is at least 16.4: %s', (version, expected) => {
  expect(isVersionAtLeast(version, 16, 4)).toBe(expected);
});
