import {expect, test, type Page} from '@playwright/test';

import {readPlayer} from './readPlayer';

/** Once its video runs. */
async function runningClip(page: Page) {
  const {cell, isRunning} = await readPlayer(page);
  return isRunning ? cell : undefined;
}

const inView = (page: Page, cell: number, testID: string) =>
  page.getByTestId(`player_cell_${cell}`).first().getByTestId(testID);

async function openFeed(page: Page) {
  await page.goto('/?scenario=regular');
  await page.getByTestId('explore_tab').click();
}

test('a clip leads into its series, and back leads to the same clip', async ({page}) => {
  await openFeed(page);
  await expect.poll(() => runningClip(page)).toBe(0);
  await expect(page.getByTestId('explore_for_you_hint')).toBeHidden();
  await page.keyboard.press('ArrowDown');
  await expect.poll(() => runningClip(page)).toBe(1);

  await inView(page, 1, 'explore_title_btn').click();
  await expect(page.getByTestId('player_screen')).toBeVisible();
  await page.getByTestId('player_swipe_tutorial_ok_btn').click();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('player_screen')).toBeHidden();
  await expect.poll(() => runningClip(page)).toBe(1);
});

test('a feed that fails comes as soon as it can', async ({page}) => {
  await page.goto('/?scenario=regular');
  await page.waitForFunction(() => 'localServices' in globalThis);
  await page.evaluate(() => localServices.http.fail('getExploreFeed', 503, 2));
  await page.getByTestId('explore_tab').click();
  await expect.poll(() => runningClip(page)).toBe(0);
});
