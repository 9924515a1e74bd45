/*
 * Pins the change from MB to GB at exactly 2 ** 30 bytes.
 */
import {formatBytes} from './formatBytes';

test.each([
  [0, '0.0 MB'],
  [2 ** 20, '1.0 MB'],
  [2 ** 30 - 1, '1024.0 MB'],
  [2 ** 30, '1.00 GB'],
])('%d bytes', (bytes, text) => {
  expect(formatBytes(bytes)).toBe(text);
});
