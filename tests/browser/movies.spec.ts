import {expect, test, type Page} from '@playwright/test';

import {QUIET} from './quiet';

async function openFirstMovie(page: Page) {
  await page.getByRole('tab', {name: 'Movies'}).click();
  // The sub-tabs beside it show it, too.
  const inFront = page.locator(':not([inert] *)');
  await page.getByRole('button', {name: 'The Longest Bridge'}).and(inFront).last().click();
  await expect(page.getByTestId('movie_player_screen')).toBeVisible();
}

/** In seconds. 0 until a picture moves. */
const readPosition = (page: Page) =>
  page.evaluate(() => {
    const video = document.querySelector('video');
    return video && !video.paused && video.readyState > 2 ? video.currentTime : 0;
  });

async function seekTo(page: Page, fraction: number) {
  const bar = page.getByTestId('horizontal_player_progress_slider');
  const {width, height} = (await bar.boundingBox())!;
  await bar.click({position: {x: width * fraction, y: height / 2}});
}

test('a movie goes on where it was left, and its end offers another one', async ({page}) => {
  await page.goto(`/?skipOnboarding=true&${QUIET}`);
  await openFirstMovie(page);
  await expect.poll(() => readPosition(page)).toBeGreaterThan(0);
  await seekTo(page, 0.5);
  await expect.poll(() => readPosition(page)).toBeGreaterThan(90);

  await page.reload();
  await openFirstMovie(page);
  await expect.poll(() => readPosition(page)).toBeGreaterThan(90);
  await seekTo(page, 0.98);

  await page.getByTestId('recommended_series_play').click();
  await expect(page.getByTestId('recommended_series_play')).toBeHidden();
  await expect(page.getByTestId('movie_player_screen')).toBeVisible();
  await expect.poll(() => readPosition(page)).toBeGreaterThan(0);
});
