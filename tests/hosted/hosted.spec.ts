import {join} from 'node:path';

import {type BrowserContext, expect, test, type Page} from '@playwright/test';

import {readPlayer} from '../browser/readPlayer';
import {tapRestless} from '../browser/tapRestless';

const continueWatching = (page: Page) => page.getByText('Continue Watching');

async function openSignIn(page: Page) {
  await page.goto('/');
  await page.getByText('Skip').click();
  await tapRestless(page.getByTestId('engagement_modal_login_button'));
}

/** Signs up whoever isn't known yet. */
async function enter(page: Page, email: string, ...passwords: string[]) {
  await openSignIn(page);
  await enterEmail(page, email, ...passwords);
}

async function enterEmail(page: Page, email: string, ...passwords: string[]) {
  await page.getByTestId('sign_in_continue_with_email').click();
  await page.getByTestId('email_input').fill(email);
  await page.getByTestId('email_verify_continue_btn').click();
  for (const wrong of passwords) {
    await page.getByTestId('password_input').fill(wrong);
    await page.keyboard.press('Enter');
    await expect(page.getByText('Email or password is wrong')).toBeVisible();
  }
  await page.getByTestId('password_input').fill('popcorn');
  await page.keyboard.press('Enter');
}

/** In the emulator's pop-up, which takes anybody's word. */
async function enterWithGoogle(context: BrowserContext, email: string) {
  await context.route('https://apis.google.com/js/api.js*', route =>
    route.fulfill({path: join(__dirname, 'framesOfGoogle.js')}),
  );
  const page = await context.newPage();
  await openSignIn(page);
  const opening = page.waitForEvent('popup');
  await page.getByTestId('sign_in_continue_with_google').click();
  const popUp = await opening;
  const identity = JSON.stringify({sub: email, email, email_verified: true, name: 'Mia Sommer'});
  await popUp.waitForFunction('typeof finishWithUser === "function"');
  await popUp.evaluate(`finishWithUser(${JSON.stringify(encodeURIComponent(identity))})`);
  return page;
}

/** Where a page that opens signs up its guest: others can be signed up there, too. */
const findSignUp = async (page: Page) => (await page.waitForRequest(/accounts:signUp/)).url();

/** Two episodes of the series on top of Home. */
async function watch(page: Page) {
  await page.getByText('Watch now').first().click();
  await page.getByTestId('player_swipe_tutorial_ok_btn').click();
  await expect.poll(async () => (await readPlayer(page)).isRunning).toBe(true);
  const cell = (await readPlayer(page)).cell + 1;
  await page.keyboard.press('ArrowDown');
  await expect.poll(() => readPlayer(page)).toMatchObject({cell, isRunning: true});
  await page.keyboard.press('Escape');
  return cell;
}

async function watchAsGuest(page: Page) {
  await page.goto('/');
  await page.getByText('Skip').click();
  await tapRestless(page.getByTestId('engagement_modal_close_btn'));
  await watch(page);
}

async function enterFromMe(page: Page, email: string) {
  await page.getByTestId('me_tab').click();
  await page.getByTestId('profile_login_btn').click();
  await enterEmail(page, email);
  await expect(page.getByTestId('sign_in_screen')).toBeHidden();
}

async function openSettings(page: Page) {
  // To who is there already the news of the sign-in comes as a sheet.
  await page.addLocatorHandler(page.getByTestId('sign_in_success_continue_btn'), button => button.click());
  await page.getByTestId('me_tab').click();
  await page.getByTestId('profile_settings_btn').click();
}

async function deleteAccount(page: Page) {
  await openSettings(page);
  await page.getByTestId('delete_account_row_btn').click();
  await page.getByTestId('delete_account_confirm_switch').click();
  await page.getByTestId('delete_account_delete_btn').click();
}

/** Whether the browser holds this text in a database. */
const isKept = (page: Page, text: string) =>
  page
    .evaluate(async () => {
      const answerOf = <Result>(request: IDBRequest<Result>) =>
        new Promise<Result>((resolve, reject) => {
          request.onsuccess = () => resolve(request.result);
          request.onerror = reject;
        });
      const kept: unknown[] = [];
      for (const {name} of await indexedDB.databases()) {
        const database = await answerOf(indexedDB.open(name!));
        for (const store of database.objectStoreNames)
          kept.push(await answerOf(database.transaction(store).objectStore(store).getAll()));
        database.close();
      }
      return JSON.stringify(kept);
    })
    .then(kept => kept.includes(text));

test('a viewer signs up, watches, and finds their place after a restart, offline and on another device', async ({
  browser,
  context,
  page,
}) => {
  const email = `viewer${Date.now()}@example.com`;
  await enter(page, email);
  const cell = await watch(page);
  await page.reload();
  await expect(continueWatching(page)).toBeVisible();
  await page
    .getByTestId(/_book_1$/)
    .first()
    .click();
  await expect.poll(() => readPlayer(page)).toMatchObject({cell, isRunning: true});

  // The app's files are kept when it has nothing better to do.
  await expect.poll(() => page.evaluate(async () => Boolean(await caches.match('/')))).toBe(true);
  await context.setOffline(true);
  await page.reload();
  await page.getByText('Stay here').click();
  await expect(continueWatching(page)).toBeVisible();

  const otherDevice = await browser.newPage();
  await enter(otherDevice, email, 'peanuts');
  await expect(continueWatching(otherDevice)).toBeVisible();
  expect(await isKept(otherDevice, email)).toBe(true);
  await openSettings(otherDevice);
  await otherDevice.getByTestId('my_account_sign_out_btn').click();
  await otherDevice.getByText('Continue', {exact: true}).last().click();
  await expect.poll(() => isKept(otherDevice, email)).toBe(false);
});

test('Google opens the account that Apple has made, on two devices', async ({browser, request}) => {
  const email = `google${Date.now()}@example.com`;
  const visitor = await browser.newPage();
  const [signUp] = await Promise.all([findSignUp(visitor), visitor.goto('/')]);
  await visitor.close();
  const identity = JSON.stringify({sub: email, email, email_verified: true});
  const postBody = String(new URLSearchParams({providerId: 'apple.com', id_token: identity}));
  const data = {postBody, requestUri: 'http://localhost', returnSecureToken: true};
  await expect(await request.post(signUp.replace('signUp', 'signInWithIdp'), {data})).toBeOK();

  const page = await enterWithGoogle(await browser.newContext({serviceWorkers: 'block'}), email);
  await watch(page);
  await expect(continueWatching(page)).toBeVisible();

  const otherDevice = await enterWithGoogle(await browser.newContext({serviceWorkers: 'block'}), email);
  await expect(continueWatching(otherDevice)).toBeVisible();
});

test('what a guest watched follows into their account, and goes with it when it is deleted', async ({
  browser,
  page,
  request,
}) => {
  const email = `guest${Date.now()}@example.com`;
  const guest = await browser.newPage();
  const [signUp] = await Promise.all([findSignUp(guest), watchAsGuest(guest)]);
  await expect(await request.post(signUp, {data: {email, password: 'popcorn'}})).toBeOK();
  await Promise.all([guest.waitForResponse(/USER_DATA_TRANSFER_ENDPOINT$/), enterFromMe(guest, email)]);
  await guest.close();

  await enter(page, email);
  await expect(continueWatching(page)).toBeVisible();
  await deleteAccount(page);
  await expect(page.getByText('Watch now').first()).toBeVisible();
  await expect(continueWatching(page)).toBeHidden();
});

test('what a guest watched follows, too, when it could not before their token had expired', async ({
  browser,
  request,
}) => {
  const context = await browser.newContext({serviceWorkers: 'block'});
  const waitForAnswer = (name: string) =>
    context.waitForEvent('response', {
      predicate: answer => answer.url().endsWith(name) && answer.ok(),
      timeout: 0,
    });
  const isRegistered = waitForAnswer('/REGISTER_RESTORE_KEY_ENDPOINT');
  const hasFollowed = waitForAnswer('/USER_DATA_TRANSFER_ENDPOINT');
  let first: string | undefined;
  await context.route('**/USER_DATA_TRANSFER_ENDPOINT', async route => {
    const {sourceToken} = route.request().postDataJSON() as {sourceToken: string};
    if (first && sourceToken !== first) return route.continue();
    const status = first ? 403 : 503;
    first = sourceToken;
    if (status === 403) await isRegistered;
    return route.fulfill({status, headers: {'Access-Control-Allow-Origin': '*'}, json: {error: 'FORBIDDEN'}});
  });

  const page = await context.newPage();
  const email = `late${Date.now()}@example.com`;
  const [signUp] = await Promise.all([findSignUp(page), watchAsGuest(page)]);
  await expect(await request.post(signUp, {data: {email, password: 'popcorn'}})).toBeOK();
  await enterFromMe(page, email);
  await hasFollowed;
  await page.getByTestId('home_tab').click();
  await expect(continueWatching(page)).toBeVisible();
});

test('all tabs follow who signs in, and lose an account that is deleted on another device', async ({
  browser,
  context,
  page,
}) => {
  const email = `tabs${Date.now()}@example.com`;
  const device = await browser.newPage();
  await enter(device, email);
  await openSignIn(page);
  const tab = await context.newPage();
  await tab.goto('/');
  await tab.getByTestId('me_tab').click();
  await expect(tab.getByTestId('profile_login_btn')).toBeVisible();

  await enterEmail(page, email);
  await expect(page.getByTestId('sign_in_screen')).toBeHidden();
  const openMe = (shown: Page) => shown.getByTestId('me_tab').click({timeout: 5_000});
  await expect(async () => {
    await openMe(tab);
    await expect(tab.getByTestId('profile_login_btn')).toBeHidden({timeout: 5_000});
  }).toPass();

  await deleteAccount(device);
  for (const shown of [page, tab])
    await expect(async () => {
      await openMe(shown);
      await expect(shown.getByTestId('profile_login_btn')).toBeVisible({timeout: 5_000});
    }).toPass();
});
