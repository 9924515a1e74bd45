import {expect, test, type BrowserContext, type Page} from '@playwright/test';

import {readPlayer} from './readPlayer';

const SERIES = 'clause_nine';
const START = `/?skipOnboarding=true&link=${encodeURIComponent(`lumvexa://open?series_id=${SERIES}`)}`;

async function openSeries(context: BrowserContext) {
  const page = await context.newPage();
  await page.goto(START);
  const lessons = ['player_swipe_tutorial_ok_btn', 'download_onboarding_dismiss'];
  await expect(async () => {
    for (const lesson of lessons.map(id => page.getByTestId(id)))
      if (await lesson.isVisible()) await lesson.click({timeout: 5_000});
    expect((await readPlayer(page)).isRunning).toBe(true);
  }).toPass({timeout: 60_000});
  return page;
}

const isLiked = (page: Page) =>
  page.evaluate(async id => {
    const path = `users/${localServices.auth.currentUser()!.uid}/likedSeries/${id}`;
    return Boolean(await localServices.documents.get(path));
  }, SERIES);

/** Without a word to the app, as the system does when it needs the memory. */
async function kill(context: BrowserContext, page: Page) {
  const session = await context.newCDPSession(page);
  const crash = page.waitForEvent('crash');
  session.send('Page.crash').catch(() => undefined);
  await crash;
  await page.close();
}

test('an app that is killed has lost nothing that was a second old', async ({context}) => {
  // Slow machines are no failure.
  test.setTimeout(240_000);
  let place = 0;
  for (const liked of [true, false]) {
    const page = await openSeries(context);
    expect((await readPlayer(page)).place).toBeGreaterThanOrEqual(place);
    expect(await isLiked(page)).toBe(!liked);
    const {cell} = await readPlayer(page);
    const like = liked ? 'player_action_like' : 'player_action_like_active';
    await page.getByTestId(`player_cell_${cell}`).getByTestId(like).dispatchEvent('click');
    // The heart is written once it has been left alone for a second.
    await expect.poll(() => isLiked(page)).toBe(liked);
    place = Math.floor((await readPlayer(page)).place);
    await page.waitForTimeout(1_000);
    await kill(context, page);
  }
  const page = await openSeries(context);
  expect((await readPlayer(page)).place).toBeGreaterThanOrEqual(place);
  expect(await isLiked(page)).toBe(false);
});
