import {act, render} from '@testing-library/react-native';

import {type EpisodeToPlay, type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {randomControls} from '#/platform/random/random';
import {videos} from '#/platform/video/expoVideoStandIn';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsBytePlusInitialized, setIsInAppMessageVisible} from '#/state/app/appSlice';
import {inStore} from '#tests/inStore';

import {RecommendedSeriesCarousel} from './RecommendedSeriesCarousel';
import {RecommendedSeriesPlayer} from './RecommendedSeriesPlayer';

const EPISODE = {
  chapterId: 'first',
  position: 1,
  videoUrl: 'https://clips.test/first.mp4',
} as EpisodeToPlay;

/** In steps, between which React draws. */
async function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += 100) await act(() => clockControls.advance(100));
}

afterEach(() => randomControls.reset());

test('the time to a preview’s first picture is reported, and not that of one that was passed', async () => {
  const {store} = createAppStore();
  store.dispatch(setIsBytePlusInitialized(true));
  randomControls.use(() => 0);
  const draw = (canPlay: boolean) => (
    <RecommendedSeriesPlayer isMuted episode={EPISODE} canPlay={canPlay} height={100} />
  );
  const countReported = () =>
    localAnalytics.spans().filter(({name}) => name === 'tt_start_recommended_series').length;

  const {rerender} = render(draw(true), inStore(store));
  await pass(500);
  rerender(draw(false));
  await pass(1_000);
  expect(countReported()).toBe(0);

  rerender(draw(true));
  await pass(700);
  const video = videos.live().at(-1)!;
  act(() => {
    video.showFrame();
    video.moveTo(1);
    video.moveTo(2);
  });
  expect(countReported()).toBe(1);
});

test('a preview, which starts its series in the end, rests beneath a message', async () => {
  appStateControls.set('active');
  const {store} = createAppStore();
  store.dispatch(setIsBytePlusInitialized(true));
  render(
    <RecommendedSeriesCarousel
      data={[{videoId: 'one', name: 'One', episodeToPlay: EPISODE} as RecommendedSeries]}
      testIDPrefix="offer"
      isScreenFocused
      onSnapToActiveItem={() => undefined}
      navigateToRecommendedSeries={() => undefined}
    />,
    inStore(store),
  );
  await pass(700);
  const video = videos.live().at(-1)!;
  expect(video.isPlayWanted).toBe(true);
  act(() => void store.dispatch(setIsInAppMessageVisible(true)));
  await pass(100);
  expect(video.isPlayWanted).toBe(false);
});
