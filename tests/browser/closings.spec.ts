import {expect, test, type Page} from '@playwright/test';

import {QUIET, STEADY_CONTROLS} from './quiet';
import {readPlayer} from './readPlayer';

const LINK = encodeURIComponent('lumvexa://open?series_id=glass_slipper_gang');
const SERIES = `${QUIET}&${STEADY_CONTROLS}&c_enable_video_download=false&link=${LINK}`;

/** As a system does that needs the memory: without a word. */
async function kill(page: Page) {
  const session = await page.context().newCDPSession(page);
  session.send('Page.crash').catch(() => undefined);
  await page.waitForEvent('crash');
  await page.close();
}

test('a killed app comes back in the episode that had just begun, with what was liked and saved', async ({
  context,
  page,
}) => {
  test.slow();
  await page.goto(`/?scenario=regular&${SERIES}`);
  await page.getByTestId('player_swipe_tutorial_ok_btn').click();
  await expect.poll(async () => (await readPlayer(page)).isRunning).toBe(true);
  // At rest it doesn't end meanwhile.
  await page.keyboard.press('k');
  await expect.poll(async () => (await readPlayer(page)).isRunning).toBe(false);
  const {cell} = await readPlayer(page);
  const actions = page.getByTestId(`player_cell_${cell}`);
  await actions.getByTestId('player_action_like').click();
  await actions.getByTestId('player_action_save_inactive').click();
  await expect(actions.getByTestId('player_action_save_active')).toBeVisible();
  await page.keyboard.press('ArrowDown');
  await expect.poll(async () => (await readPlayer(page)).cell).toBe(cell + 1);
  // What is a second old is kept.
  await page.waitForTimeout(1_000);
  await kill(page);

  const next = await context.newPage();
  await next.goto(`/?${SERIES}`);
  await expect.poll(async () => (await readPlayer(next)).cell).toBe(cell + 1);
  const restored = next.getByTestId(`player_cell_${cell + 1}`);
  await expect(restored.getByTestId('player_action_like_active')).toBeVisible();
  await expect(restored.getByTestId('player_action_save_active')).toBeVisible();
});
