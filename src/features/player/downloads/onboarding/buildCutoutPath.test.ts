import {updateDimensions} from '#/core/scaling/scaling';
import {deviceWindow} from '#/platform/window/deviceWindow';

import {buildCutoutPath} from './buildCutoutPath';

test('the hole stays below the status bar, and its corners within its height', () => {
  const size = {width: 375, height: 812, scale: 1, fontScale: 1};
  jest.spyOn(deviceWindow, 'screen').mockReturnValue(size);
  updateDimensions(size.width, size.height);
  const open = (y: number, height: number) => buildCutoutPath({x: 100, y, width: 56, height}, 24);
  expect(open(60, 40)).toBe(
    'M99 45H157A12 12 0 0 1 169 57V103A12 12 0 0 1 157 115H99A12 12 0 0 1 87 103V57A12 12 0 0 1 99 45Z',
  );
  expect(open(30, 40)).toMatch(/^M99 24.*V64A12/);
  expect(open(24, 16)).toMatch(/^M95 24H161A8 8/);
});
