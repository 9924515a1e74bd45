import {expect, type Page, test} from '@playwright/test';

import {readRunningCell} from '../browser/readPlayer';
import {splashEnd} from '../browser/splashEnd';
import {tapRestless} from '../browser/tapRestless';

async function enterAsGuest(page: Page) {
  await page.goto('/');
  await page.getByText('Skip').click();
  await tapRestless(page.getByTestId('engagement_modal_close_btn'));
}

test('a link leads to Shorts, which goes on after its first page', async ({page}) => {
  await page.goto(`/?link=${encodeURIComponent('lumvexa://open?screen=EXPLORE')}`);
  // The first clip may play beneath it, where no key counts.
  await splashEnd(page);
  await expect.poll(() => readRunningCell(page)).toBe(0);
  for (let cell = 1; cell <= 10; cell++) {
    await page.keyboard.press('ArrowDown');
    await expect.poll(() => readRunningCell(page)).toBe(cell);
  }
});

test('a series is found, and its end offers others', async ({page}) => {
  await page.addLocatorHandler(page.getByTestId('player_swipe_tutorial_ok_btn'), button => button.click());
  await enterAsGuest(page);
  await page.getByTestId('search_input').click();
  await page.getByTestId('search_field').fill('blink and');
  await page.getByTestId('search_book_1').filter({hasText: 'Blink and We'}).click();
  // After two episodes of ten seconds.
  await page.getByTestId('player_postplay_toast_reaction_i_like_this').click({timeout: 120_000});
  await page.getByTestId('post_play_chip_hero').click();
  await page.getByTestId('post_play_question_continue').click();
  await expect(page.getByTestId('post_play_card_0')).toBeVisible();
});
