import {expect, test, type Page} from '@playwright/test';

import {STEADY_CONTROLS} from './quiet';
import {readPlayer} from './readPlayer';

const SERIES = encodeURIComponent('lumvexa://open?series_id=the_alpha_next_door');

async function openSeries(page: Page) {
  await page.goto(`/?skipOnboarding=true&c_enable_pq_form=false&${STEADY_CONTROLS}&link=${SERIES}`);
  await page.getByTestId('player_swipe_tutorial_ok_btn').click();
  await expect.poll(() => readPicture(page)).toBe('upright');
}

/** Of all that can be heard; one film only. */
const readPicture = (page: Page) =>
  page.evaluate(() => {
    const playing = [...document.querySelectorAll('video')].filter(({paused}) => !paused);
    const [film] = playing;
    if (playing.length !== 1 || !film?.videoWidth) return undefined;
    return film.videoWidth > film.videoHeight ? 'landscape' : 'upright';
  });

test('a series is watched in landscape until back brings it upright', async ({page}) => {
  await openSeries(page);
  // At rest the episode doesn't end below the menu.
  await page.keyboard.press('k');
  const {cell} = await readPlayer(page);
  await page.getByTestId(`player_cell_${cell}`).getByTestId('player_action_more').click();
  await page.getByTestId('player_more_format_btn').click();
  const list = page.getByTestId('player_episode_list');
  // As wide as the phone is high.
  await expect.poll(() => list.evaluate(({clientWidth}) => clientWidth)).toBe(812);
  await expect(page.getByTestId('player_format_curtain')).toHaveCount(0);
  await page.keyboard.press('k');
  await expect.poll(() => readPicture(page)).toBe('landscape');

  await page.keyboard.press('Escape');
  await expect.poll(() => readPicture(page)).toBe('upright');
  await expect.poll(() => list.evaluate(({clientWidth}) => clientWidth)).toBe(375);
});

test('a television takes a series over and gives it back', async ({page}) => {
  await openSeries(page);
  const caption = page.getByTestId('player_cast_caption');
  await page.evaluate(() => localServices.externalRoute.connect());
  await expect(caption).toBeVisible();
  await expect.poll(() => readPicture(page)).toBe('upright');
  await page.evaluate(() => localServices.externalRoute.disconnect(2));
  await expect(caption).toHaveCount(0);
  await expect.poll(() => readPicture(page)).toBe('upright');
});
