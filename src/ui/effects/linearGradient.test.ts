/*
 * Checks the CSS text that getLinearGradientBackground makes of gradient props and a box. Each row
 * holds a name, the props, a width and height or undefined, and what is expected between the
 * brackets of `linear-gradient(...)`, or undefined where there is no gradient at all.
 */
import {getLinearGradientBackground, type GradientProps} from './linearGradient';

const BLACK_TO_WHITE = ['#000000', '#FFFFFF'];

// In the row with the angle 90 and its centre at 0.25, the gradient runs from -50 to 150 in a box
// 200 wide, so its stops fall at -25% and 75%. The left edge lies a quarter of the way along: 255
// * 0.25 rounds to 64. In the fade from transparent the colours are weighted by their alpha, so
// the black of `transparent` adds nothing and the channels stay at 255.
test.each<[string, GradientProps, [number, number] | undefined, string | undefined]>([
  ['no colours', {colors: []}, undefined, undefined],
  ['one colour', {colors: ['#FFFFFF']}, undefined, '180deg, #FFFFFF 0%, #FFFFFF 100%'],
  ['two colours', {colors: BLACK_TO_WHITE}, undefined, '180deg, #000000 0%, #FFFFFF 100%'],
  [
    'locations that fall back or leave the box',
    {colors: ['#000000', '#1FAEFF', '#FFFFFF'], locations: [0.5, 0.2, 1.4]},
    undefined,
    '180deg, #000000 50%, #1FAEFF 50%, #FFFFFF 100%',
  ],
  [
    'a centred angle',
    {colors: BLACK_TO_WHITE, useAngle: true, angle: -45},
    [10, 70],
    '-45deg, #000000 0%, #FFFFFF 100%',
  ],
  [
    'no direction',
    {colors: BLACK_TO_WHITE, start: {x: 1, y: 1}, end: {x: 1, y: 1}},
    undefined,
    '180deg, #FFFFFF 0%, #FFFFFF 100%',
  ],
  [
    'a diagonal in a tall box',
    {colors: BLACK_TO_WHITE, start: {x: 0, y: 0}, end: {x: 1, y: 1}},
    [100, 200],
    '153.4349deg, #000000 0%, #FFFFFF 100%',
  ],
  [
    'points outside the box',
    {colors: BLACK_TO_WHITE, start: {x: -0.5, y: 0}, end: {x: 1.5, y: 0}},
    undefined,
    '90deg, rgba(64, 64, 64, 1) 0%, rgba(191, 191, 191, 1) 100%',
  ],
  [
    'a fade from transparent that stays white',
    {colors: ['transparent', '#FFFFFF'], start: {x: -0.5, y: 0}, end: {x: 1.5, y: 0}},
    undefined,
    '90deg, rgba(255, 255, 255, 0.25) 0%, rgba(255, 255, 255, 0.75) 100%',
  ],
  [
    'a straight angle off the centre',
    {colors: BLACK_TO_WHITE, useAngle: true, angle: 90, angleCenter: {x: 0.25, y: 0.5}},
    [200, 100],
    '90deg, rgba(64, 64, 64, 1) 0%, #FFFFFF 75%, rgba(255, 255, 255, 1) 100%',
  ],
  [
    'a leaning angle off the centre',
    {colors: BLACK_TO_WHITE, useAngle: true, angle: 45, angleCenter: {x: 0.5, y: 0.25}},
    [200, 100],
    '45deg, rgba(0, 0, 0, 1) 0%, #000000 8.3333%, rgba(234, 234, 234, 1) 100%',
  ],
])('%s', (_name, props, size, expected) => {
  // Without a size this stays undefined, and the function falls back to its box of 1 by 1.
  const box = size && {width: size[0], height: size[1]};
  expect(getLinearGradientBackground(props, box)).toBe(expected && `linear-gradient(${expected})`);
});
