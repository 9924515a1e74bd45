import {type ReactNode} from 'react';
import {act, render} from '@testing-library/react-native';
import {configureStore} from '@reduxjs/toolkit';
import {Dimensions, Text} from 'react-native';

import {fontSize, horizontalScale} from '#/core/scaling/scaling';
import {clockControls} from '#/platform/clock/clock';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {appReducer} from '#/state/app/appSlice';
import {useStyles} from '#/ui/styles/useStyles';
import {inStore} from '#tests/inStore';
import {turnTo} from '#tests/turnTo';

import {useDimensions} from './DimensionsContext';
import {getDimensionsInfo} from './DimensionsInfo';
import {DimensionsProvider} from './DimensionsProvider';
import {isNativeScrollAnchoringPending, isRotationSettling} from './rotation';

test.each([
  [390, 844, 'compact', 'bar', 390, 'compact', 390],
  [844, 390, 'expanded', 'bar', 844, 'expanded', 219.375],
  [599.5, 900, 'compact', 'bar', 599.5, 'compact', 506.25],
  [600, 480, 'medium', 'rail', 504, 'compact', 270],
  [600, 479, 'medium', 'bar', 600, 'medium', 269.4375],
  [800, 1280, 'medium', 'rail', 704, 'medium', 720],
  [1100, 700, 'large', 'railExpanded', 880, 'expanded', 393.75],
])('a window of %d x %d', (width, height, screenSize, navLayout, content, contentScreenSize, playerWidth) => {
  expect(getDimensionsInfo(width, height)).toMatchObject({
    screenSize,
    navLayout,
    contentWidthWithoutRail: content,
    contentScreenSize,
    playerWidth,
    layoutBasis: `${width}x${height}`,
  });
});

function renderInProvider(Probe: () => ReactNode) {
  const store = configureStore({reducer: {App: appReducer}});
  const screen = render(
    <DimensionsProvider>
      <Probe />
    </DimensionsProvider>,
    inStore(store),
  );
  return {store, screen};
}

test('a rotation is drawn at once, with styles for the new window', async () => {
  const getSize = () => horizontalScale(100);
  const {store, screen} = renderInProvider(() => (
    <Text>{`${useDimensions().layoutBasis} ${useStyles(getSize)}`}</Text>
  ));

  await turnTo(375, 812);
  screen.getByText('375x812 100');

  act(() => deviceEvents.emit('qv:rotationAnchoring'));
  expect(isNativeScrollAnchoringPending()).toBe(true);
  await turnTo(900, 1280);
  screen.getByText(/^900x1280 133\.3/);
  expect(isNativeScrollAnchoringPending()).toBe(false);
  expect(store.getState().App.hasEnteredLargeScreen).toBe(true);

  expect(isRotationSettling()).toBe(true);
  await act(() => clockControls.advance(3000));
  expect(isRotationSettling()).toBe(false);
});

test("texts follow the viewer's text size while the app runs, as far as there is room", async () => {
  const getSize = () => Math.round(fontSize(100));
  const {screen} = renderInProvider(() => <Text>{useStyles(getSize)}</Text>);
  function choose(fontScale: number) {
    const size = {width: 375, height: 812, scale: 2, fontScale};
    act(() => Dimensions.set({window: size, screen: size}));
  }
  await turnTo(375, 812);
  for (const [fontScale, size] of [
    [0.85, 85],
    [1, 100],
    [1.15, 115],
    [2, 130],
  ] as const) {
    choose(fontScale);
    screen.getByText(String(size));
  }
});
