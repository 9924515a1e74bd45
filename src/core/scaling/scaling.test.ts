import {Dimensions} from 'react-native';

import {
  deviceHeightWithoutTabBar,
  deviceWidth,
  fontSize,
  getContentSidePadding,
  horizontalScale,
  isMultiWindowHeight,
  moderateScale,
  updateDimensions,
  verticalScale,
} from './scaling';

function resize([width, height]: readonly [number, number], screen: readonly [number, number]) {
  const metrics = {scale: 2, fontScale: 1};
  Dimensions.set({
    window: {...metrics, width, height},
    screen: {...metrics, width: screen[0], height: screen[1]},
  });
  updateDimensions(width, height);
}

test.each([
  // The window, the screen, and what the design frame's width and height become.
  ['a phone of the design size', [375, 812], [375, 812], 375, 812],
  ['the same phone on its side', [812, 375], [812, 375], 375, 812],
  ['a phone in split screen', [375, 400], [375, 812], 375, 812],
  ['a tablet', [1024, 1366], [1024, 1366], 500, 1000],
  ['a tablet in split screen', [1024, 600], [1024, 1366], 500, 1000],
  ['a low tablet on its side', [960, 600], [960, 600], 500, 600],
] as const)('%s', (_, window, screen, width, height) => {
  resize(window, screen);
  expect(horizontalScale(375)).toBeCloseTo(width);
  expect(verticalScale(812)).toBeCloseTo(height);
  expect(deviceWidth).toBe(window[0]);
});

test('derived sizes', () => {
  resize([375, 812], [375, 812]);
  expect(deviceHeightWithoutTabBar).toBe(757);
  expect(getContentSidePadding(375)).toBe(16);
  expect(getContentSidePadding(1000)).toBe(120);
  expect(getContentSidePadding(1000, 200)).toBe(200);
  resize([1024, 600], [1024, 1366]);
  expect(moderateScale(20)).toBeCloseTo(23.33, 2);
  expect(fontSize(12)).toBe(14);
  expect(isMultiWindowHeight(600)).toBe(true);
  expect(isMultiWindowHeight(1093)).toBe(false);
});
