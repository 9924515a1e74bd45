import {formatBytes, formatSeriesSize} from './formatBytes';

test.each([
  [0, '0.00MB', '0.0 MB'],
  [2 ** 20, '1.00MB', '1.0 MB'],
  [2 ** 30 - 1, '1024.00MB', '1024.0 MB'],
  [2 ** 30, '1.00GB', '1.00 GB'],
])('%d bytes', (bytes, text, onRow) => {
  expect([formatBytes(bytes), formatSeriesSize(bytes)]).toEqual([text, onRow]);
});
