import {expect, test, type Page} from '@playwright/test';

import {readPlayer} from '../browser/readPlayer';

const continueWatching = (page: Page) => page.getByText('Continue Watching');

/** Signs up whoever isn't known yet. */
async function enter(page: Page, email: string) {
  await page.goto('/');
  await page.getByText('Skip').click();
  // It never keeps still.
  await page.getByTestId('engagement_modal_login_button').click({force: true});
  await page.getByTestId('sign_in_continue_with_email').click();
  await page.getByTestId('email_input').fill(email);
  await page.getByTestId('email_verify_continue_btn').click();
  await page.getByTestId('password_input').fill('popcorn');
  await page.keyboard.press('Enter');
}

test('a viewer signs up, watches, and finds their place after a restart, offline and on another device', async ({
  browser,
  context,
  page,
}) => {
  const email = `viewer${Date.now()}@example.com`;
  await enter(page, email);
  await page.getByText('Watch now').first().click();
  await page.getByTestId('player_swipe_tutorial_ok_btn').click();
  await expect.poll(async () => (await readPlayer(page)).isRunning).toBe(true);
  const cell = (await readPlayer(page)).cell + 1;
  await page.keyboard.press('ArrowDown');
  await expect.poll(() => readPlayer(page)).toMatchObject({cell, isRunning: true});
  await page.keyboard.press('Escape');

  await page.reload();
  await expect(continueWatching(page)).toBeVisible();
  await page
    .getByTestId(/_book_1$/)
    .first()
    .click();
  await expect.poll(() => readPlayer(page)).toMatchObject({cell, isRunning: true});

  await context.setOffline(true);
  await page.reload();
  await page.getByText('Stay here').click();
  await expect(continueWatching(page)).toBeVisible();

  const otherDevice = await browser.newPage();
  await enter(otherDevice, email);
  await expect(continueWatching(otherDevice)).toBeVisible();
});
