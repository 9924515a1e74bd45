import {expect, test, type Locator} from '@playwright/test';

import {QUIET} from './quiet';

/** The second tap is on its way while the app still answers the first. */
async function doubleTap(target: Locator) {
  await target.scrollIntoViewIfNeeded();
  const {x, y, width, height} = (await target.boundingBox())!;
  const {mouse} = target.page();
  const tap = () => mouse.click(x + width / 2, y + height / 2);
  const first = tap();
  await new Promise(resolve => setTimeout(resolve, 60));
  await Promise.all([first, tap()]);
}

test('the second half of a double tap neither closes nor answers what the first has opened', async ({
  page,
}) => {
  test.slow();
  await page.goto(`/?scenario=beginner&skipOnboarding=true&${QUIET}`);
  await page.getByTestId('me_tab').click();
  await page.getByTestId('profile_login_btn').click();
  await doubleTap(page.getByTestId('sign_in_continue_with_google'));
  await page.waitForTimeout(1_000);
  await page.getByTestId('account_chooser').getByRole('button').first().click();
  await page.getByTestId('sign_in_success_continue_btn').click();
  await page.getByTestId('profile_settings_btn').click();

  const contact = page.getByRole('dialog', {name: "We're here to help"});
  await doubleTap(page.getByTestId('my_account_contactUs_btn'));
  await expect(contact).toBeVisible();
  await page.waitForTimeout(1_000);
  await expect(contact).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(contact).toBeHidden();

  const question = page.getByRole('alertdialog', {name: 'Sign out'});
  await doubleTap(page.getByTestId('my_account_sign_out_btn'));
  await expect(question).toBeVisible();
  await page.waitForTimeout(1_000);
  await doubleTap(question.getByRole('button', {name: 'Cancel'}));
  await expect(question).toBeHidden();
  await expect(page.getByTestId('my_account_screen')).toBeVisible();
});
