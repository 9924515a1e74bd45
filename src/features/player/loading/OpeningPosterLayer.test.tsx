import {act, render} from '@testing-library/react-native';
import {Image} from 'expo-image';

import {createAppStore} from '#/shell/store/createAppStore';
import {setIsCheckingFirstPlaybackTime} from '#/state/playback/playerSlice';
import {inStore} from '#tests/inStore';

import {type CellLayerProps} from '../cell/CellLayer';
import {OpeningPosterLayer} from './OpeningPosterLayer';

it("leads from the series' poster to the first picture, and no next episode gets one", async () => {
  const {store} = createAppStore();
  const draw = (hasPicture: boolean, isInViewport = true) => (
    <OpeningPosterLayer
      {...({
        // As after a link.
        cell: {route: {series: {videoId: 's'}}, series: {videoId: 's', coverUrl: 'cover'}},
        controls: {hasPicture, isInViewport},
      } as CellLayerProps)}
    />
  );
  const setOpening = (isOpening: boolean) =>
    act(async () => void store.dispatch(setIsCheckingFirstPlaybackTime(isOpening)));

  await setOpening(true);
  const first = render(draw(false), inStore(store));
  const getPosters = () => first.UNSAFE_queryAllByType(Image).filter(({props}) => props.source === 'cover');
  expect(getPosters()).not.toHaveLength(0);

  // It plays at once, before the browser has drawn it: what lies below the poster must not be seen.
  first.rerender(draw(true));
  await setOpening(false);
  expect(getPosters()).not.toHaveLength(0);
  expect(render(draw(false), inStore(store)).toJSON()).toBeNull();
});
