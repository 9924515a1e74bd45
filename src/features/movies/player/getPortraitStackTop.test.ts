import {getPortraitStackTop} from './getPortraitStackTop';

const insets = {top: 0, bottom: 0, left: 0, right: 0};

test('the picture stands a little above the middle, and higher where the actions need the room', () => {
  const phone = {windowWidth: 360, windowHeight: 812, insets, hasFullScreenButton: false};
  expect(getPortraitStackTop(phone)).toBeCloseTo(812 * 0.45 - 202.5 / 2);
  const low = {...phone, windowHeight: 480, hasFullScreenButton: true};
  const lowerInset = {...low, insets: {...insets, bottom: 30}};
  expect(getPortraitStackTop(low) - getPortraitStackTop(lowerInset)).toBeCloseTo(30);
});
