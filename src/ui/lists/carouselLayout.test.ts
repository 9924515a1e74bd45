import {getItemPlace, parallaxLayout, wrapCarouselProgress} from './carouselLayout';

test.each([
  [-0.25, 4, 3.75],
  [5.5, 4, 1.5],
  [3, 0, 0],
])('progress %d among %d items stands at %d', (progress, count, place) => {
  expect(wrapCarouselProgress(progress, count)).toBe(place);
});

test.each([
  [0, 3, 4, 1],
  [3, 4, 4, -1],
  [3, -0.75, 4, -0.25],
  [3, 1, 0, 2],
])('item %d seen from %d in a ring of %d is %d away', (index, position, ringSize, place) => {
  expect(getItemPlace(index, position, ringSize)).toBe(place);
});

test('neighbours overlap and are smaller', () => {
  const layout = parallaxLayout({size: 300, vertical: false});
  expect(layout(1).transform).toEqual([{translateX: 200}, {scale: expect.closeTo(0.64)}]);
  expect(layout(-2)).toEqual({transform: [{translateX: -400}, {scale: expect.closeTo(0.64)}], zIndex: 0});
});
