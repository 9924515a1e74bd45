import {expect, test, type Page} from '@playwright/test';

import {readRunningCell} from './readPlayer';

const inView = (page: Page, cell: number, testID: string) =>
  page.getByTestId(`player_cell_${cell}`).first().getByTestId(testID);

async function openFeed(page: Page) {
  await page.goto('/?scenario=regular');
  await page.getByTestId('explore_tab').click();
}

/** Once it plays, a hint takes the first touch for a moment. */
async function openFirstClip(page: Page) {
  await openFeed(page);
  // Asked in the page, frame by frame: on a busy machine the hint may else have come and gone between two looks.
  await page.waitForFunction(() => {
    const hint = document.querySelector('[data-testid="explore_for_you_hint"]');
    return hint && hint.getBoundingClientRect().height > 0;
  });
  await page.getByTestId('explore_for_you_hint').waitFor({state: 'hidden'});
  await expect.poll(() => readRunningCell(page)).toBe(0);
}

const failFeed = (page: Page, times: number) =>
  page.addInitScript(
    count =>
      addEventListener('DOMContentLoaded', () => localServices.http.fail('getExploreFeed', 503, count)),
    times,
  );

test('a clip leads into its series, and back leads to the same clip', async ({page}) => {
  await openFirstClip(page);
  // The second key comes while the feed still moves.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await expect.poll(() => readRunningCell(page)).toBe(2);

  await inView(page, 2, 'explore_title_btn').click();
  await expect(page.getByTestId('player_screen')).toBeVisible();
  await page.getByTestId('player_swipe_tutorial_ok_btn').click();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('player_screen')).toBeHidden();
  await expect.poll(() => readRunningCell(page)).toBe(2);
});

test('keys leave the feed alone while a sheet covers it', async ({page}) => {
  await openFirstClip(page);
  await inView(page, 0, 'explore_action_share').click();
  await expect(page.getByTestId('share_modal')).toBeInViewport({ratio: 1});
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('End');
  await page.keyboard.press('Escape');
  await expect.poll(() => readRunningCell(page)).toBe(0);
});

test('a sheet pulled out of the window is closed', async ({page}) => {
  await openFirstClip(page);
  await inView(page, 0, 'explore_action_share').click();
  const sheet = page.getByTestId('share_modal');
  await expect(sheet).toBeInViewport({ratio: 1});
  const {x, y, height} = (await sheet.boundingBox())!;
  await page.mouse.move(x + 10, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + 10, y + 10 + height * 1.5, {steps: 10});
  await page.mouse.up();
  await expect(sheet).toBeHidden();
  await page.keyboard.press('ArrowDown');
  await expect.poll(() => readRunningCell(page)).toBe(1);
});

test('a feed that fails comes as soon as it can', async ({page}) => {
  await failFeed(page, 2);
  await openFeed(page);
  await expect.poll(() => readRunningCell(page)).toBe(0);
});

test('nobody has to wait for the next try', async ({page}) => {
  await failFeed(page, 100);
  await openFeed(page);
  const retry = page.getByTestId('explore_screen').getByTestId('try_again_btn');
  // By then the feed waits half a minute between its tries.
  for (let seconds = 0; seconds < 80; seconds += 20)
    await page.evaluate(() => localServices.clock.advance(20_000));
  await expect(retry).toBeVisible();
  await page.evaluate(() => localServices.http.reset());
  await retry.click();
  await expect.poll(() => readRunningCell(page)).toBe(0);
});
