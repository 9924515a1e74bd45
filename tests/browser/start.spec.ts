import {expect, test, type Page} from '@playwright/test';

const tabs = (page: Page) => page.getByText('My List', {exact: true}).first();
const userId = (page: Page) => page.evaluate(() => localServices.auth.currentUser()?.uid);

test('the first start makes a viewer, the second finds the same one', async ({page}) => {
  await page.goto('/?skipOnboarding=true');
  await expect(tabs(page)).toBeVisible();
  await expect(page.getByTestId('home_screen')).toBeVisible();
  const viewer = await userId(page);
  expect(viewer).toBeTruthy();
  await expect
    .poll(() => page.evaluate(uid => localServices.documents.get(`users/${uid}`), viewer))
    .toBeTruthy();

  await page.reload();
  await expect(page.getByTestId('home_screen')).toBeVisible();
  expect(await userId(page)).toBe(viewer);
  expect(await page.evaluate(() => localServices.crashReports.errors().map(({id}) => id))).toEqual([]);
});

test('an update starts, whatever shape the lists had that the build before it has kept', async ({page}) => {
  await page.goto('/?scenario=regular');
  await expect(page.getByText('Continue Watching')).toBeVisible();
  // The app has left, and writes no more.
  await page.goto('/favicon.ico');
  await page.evaluate(() => {
    for (const [key, value] of Object.entries(localStorage)) {
      const [owner, ...rest] = value.split('|');
      if (rest.length === 0 || !key.includes('persist:') || key.endsWith('root')) continue;
      const lists = rest.join('|').replaceAll('[{', '[null,{');
      localStorage.setItem(key, `${owner!.replace(/\w+$/, 'earlier')}|${lists}`);
    }
  });
  await page.goto('/');
  await expect(page.getByText('Continue Watching')).toBeVisible();
});

test('after a new installation the earlier viewer comes back', async ({page}) => {
  await page.goto('/?scenario=regular');
  await expect.poll(() => userId(page)).toBe('rosa');
  await expect(page.getByText('Continue Watching')).toBeVisible();
  await Promise.all([page.waitForEvent('load'), page.evaluate(() => localServices.reinstall())]);
  await expect.poll(() => userId(page)).toBe('rosa');
});

test('a service that stays silent holds the start up for ten seconds and is named', async ({page}) => {
  await page.addInitScript(() => {
    addEventListener('DOMContentLoaded', () => localServices.attribution.silence());
  });
  await page.goto('/?skipOnboarding=true');
  const failure = () =>
    page.evaluate(
      () => localServices.analytics.events().find(({name}) => name === 'open_app_failed')?.parameters,
    );
  await expect.poll(() => userId(page)).toBeTruthy();
  await page.evaluate(() => localServices.clock.advance(5_000));
  expect(await failure()).toBeUndefined();
  await expect(page.getByTestId('splash')).toBeVisible();

  await page.evaluate(() => localServices.clock.advance(10_000));
  await expect.poll(failure).toMatchObject({blocking_flags: expect.stringContaining('isAppsflyerInit')});
  await expect(page.getByTestId('splash')).toBeHidden();
});

test('offline the app shows what it can, and a viewer is there once the network is', async ({page}) => {
  await page.addInitScript(() => {
    if (!sessionStorage.getItem('seen'))
      addEventListener('DOMContentLoaded', () => localServices.network.setOnline(false));
    sessionStorage.setItem('seen', 'yes');
  });
  await page.goto('/?skipOnboarding=true');
  await expect(tabs(page)).toBeVisible();
  await page.evaluate(() => localServices.network.setOnline(true));
  await expect.poll(() => userId(page)).toBeTruthy();
  await expect(page.getByText('Trending Now')).toBeVisible();
});
