import {expect, test, type Page} from '@playwright/test';

import {QUIET} from './quiet';
import {readPlayer} from './readPlayer';

async function openSignIn(page: Page) {
  await page.getByTestId('me_tab').click();
  await page.getByTestId('profile_login_btn').click();
}

async function enterEmail(page: Page, email: string) {
  await page.getByTestId('sign_in_continue_with_email').click();
  await page.getByTestId('email_input').fill(email);
  await page.getByTestId('email_verify_continue_btn').click();
  await page.getByTestId('password_input').fill('popcorn');
  await page.keyboard.press('Enter');
}

test('who signs up keeps what they watched, here and on another device', async ({page}) => {
  // Two starts and every screen in between.
  test.slow();
  await page.goto(`/?scenario=beginner&${QUIET}`);
  await expect(page.getByText('Continue Watching')).toBeVisible({timeout: 60_000});
  await openSignIn(page);
  await enterEmail(page, 'new@example.com');
  await page.getByTestId('sign_in_success_continue_btn').click();
  await page.getByTestId('email_confirmation_decline_btn').click();
  await page.getByTestId('home_tab').click();
  await expect(page.getByText('Continue Watching')).toBeVisible();

  await page.goto(`/?scenario=reinstalled&skipOnboarding=true&${QUIET}`);
  await expect(page.getByText('Trending Now')).toBeVisible({timeout: 60_000});
  await expect(page.getByText('Continue Watching')).toBeHidden();
  await openSignIn(page);
  await enterEmail(page, 'new@example.com');
  await page.getByTestId('sign_in_success_continue_btn').click();
  await page.getByTestId('home_tab').click();
  await expect(page.getByText('Continue Watching')).toBeVisible();
});

test('what a guest left while a service was away follows after the app was closed', async ({page}) => {
  await page.goto(`/?scenario=beginner&${QUIET}`);
  await expect(page.getByText('Continue Watching')).toBeVisible({timeout: 60_000});
  await openSignIn(page);
  await page.evaluate(() => {
    localServices.http.fail('userDataTransfer', 503, 100);
    localServices.providers.answerNext({
      id: 'gustav',
      email: 'gustav@example.com',
      givenName: 'Gustav',
      familyName: null,
    });
  });
  await page.getByText('Continue with Google').click();
  await expect(page.getByText('will follow in a few minutes')).toBeVisible();
  // The tab bar has made room for the sheet: no key reaches it. Both stay behind with their tab.
  const isBarOff = () => page.getByTestId('home_tab').evaluate(tab => tab.closest('[inert]') !== null);
  expect(await isBarOff()).toBe(true);
  await page.evaluate(() => localServices.links.open('lumvexa://open?screen=EXPLORE'));
  await expect.poll(async () => (await readPlayer(page)).isRunning).toBe(true);
  expect(await isBarOff()).toBe(false);

  await page.goto(`/?${QUIET}`);
  await expect(page.getByText('Continue Watching')).toBeVisible({timeout: 60_000});
});

test('all tabs follow who signs in, and who is deleted on another device', async ({context, page}) => {
  // Two tabs start twice.
  test.slow();
  /** Nothing while the tab starts anew. */
  const readViewer = (tab: Page) =>
    tab.evaluate(() => localServices.analytics.userId()).catch(() => undefined);
  await page.goto(`/?scenario=beginner&${QUIET}`);
  await expect(page.getByText('Continue Watching')).toBeVisible({timeout: 60_000});
  await openSignIn(page);
  const other = await context.newPage();
  await other.goto(`/?${QUIET}`);
  await expect.poll(() => readViewer(other), {timeout: 60_000}).toBe('ben');

  await page.evaluate(() =>
    localServices.providers.answerNext({
      id: 'gustav',
      email: 'gustav@example.com',
      givenName: 'Gustav',
      familyName: null,
    }),
  );
  await page.getByText('Continue with Google').click();
  for (const tab of [page, other]) await expect.poll(() => readViewer(tab), {timeout: 60_000}).toBe('gustav');

  // Somebody who is only just signing in would write it anew.
  const readDocument = () => page.evaluate(() => localServices.documents.get('users/gustav'));
  await expect.poll(readDocument, {timeout: 60_000}).not.toBeNull();

  await page.evaluate(() => localServices.auth.deleteAccount('gustav'));
  await expect(async () => {
    const viewer = await readViewer(page);
    expect(viewer).toMatch(/^\w{28}$/);
    expect(await readViewer(other)).toBe(viewer);
  }).toPass({timeout: 60_000});
  expect(await readDocument()).toBeNull();
});

test('who leaves the sign-in screens before the answer stays who they are, where they are', async ({
  page,
}) => {
  await page.goto(`/?scenario=beginner&${QUIET}`);
  await expect(page.getByText('Continue Watching')).toBeVisible({timeout: 60_000});
  const cancelled = page.getByText('Sign-in cancelled');
  for (const email of ['gustav@example.com', 'nina@example.com']) {
    await openSignIn(page);
    await page.evaluate(address => {
      localServices.http.hold('linkProvider');
      localServices.providers.answerNext({id: 'gustav', email: address, givenName: 'G', familyName: null});
    }, email);
    await page.getByText('Continue with Google').click();
    await page.keyboard.press('Escape');
    await expect(page.getByTestId('profile_screen')).toBeVisible();
    await page.evaluate(() => localServices.http.release('linkProvider'));
    await expect(cancelled).toBeVisible();
    await expect(cancelled).toBeHidden();
  }
});
