import {expect, test, type Page} from '@playwright/test';

import {QUIET} from './quiet';
import {readPlayer} from './readPlayer';
import {splashEnd} from './splashEnd';

const SERIES_LINK = 'lumvexa://open?series_id=clause_nine';

const home = (page: Page) => page.getByTestId('home_screen');
const player = (page: Page) => page.getByText('Clause Nine: Marry Me').first();
const opening = (link: string) => `/?skipOnboarding=true&link=${encodeURIComponent(link)}`;
const follow = (page: Page, link: string) => page.evaluate(url => localServices.links.open(url), link);
/** Back would only close it. */
const endLesson = (page: Page) => page.getByTestId('player_swipe_tutorial_ok_btn').click();
/** What links have opened, in order. */
const openedByLinks = (page: Page) =>
  page.evaluate(() =>
    localServices.analytics
      .events()
      .filter(({name, parameters}) => name === 'section_shown' && /link/i.test(String(parameters.place)))
      .map(({parameters}) => parameters.id),
  );

async function start(page: Page, address = '/?skipOnboarding=true') {
  await page.goto(address);
  await splashEnd(page);
}

test('a link starts the app with its series, also where Home is known already; back leads to Home', async ({
  page,
}) => {
  await start(page);
  await expect(page.getByText('Trending Now')).toBeVisible();
  await start(page, opening(SERIES_LINK));
  await expect(player(page)).toBeVisible();
  await expect(home(page)).toBeHidden();
  await endLesson(page);

  await page.goBack();
  await expect(home(page)).toBeVisible();
  await expect(page.getByText('Trending Now')).toBeVisible();
  expect(await page.evaluate(() => localServices.crashReports.errors().map(({id}) => id))).toEqual([]);
});

test.describe('on a device that is not set to English', () => {
  test.use({locale: 'de-DE'});

  test('the first start by a link ends in its series', async ({page}) => {
    await page.goto(`/?link=${encodeURIComponent(SERIES_LINK)}`);
    await expect(page.getByText('Klausel neun: Heirate mich').first()).toBeVisible();
    await expect(home(page)).toBeHidden();
  });
});

test('a link in the running app opens its series once, however often it is tapped; back leads to Home and out', async ({
  page,
}) => {
  await start(page);
  await follow(page, SERIES_LINK);
  await expect(player(page)).toBeVisible();
  await follow(page, SERIES_LINK);
  await endLesson(page);
  await page.goBack();
  await expect(home(page)).toBeVisible();
  expect(await openedByLinks(page)).toEqual(['Player']);
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('what a link leads to comes before an open prompt, which is there again on Home', async ({page}) => {
  const prompts = encodeURIComponent('{"modals":{"Engagement":{}}}');
  await start(
    page,
    `/?scenario=regular&skipDownloadOnboarding=true&${QUIET}&rcj_startup_modals_data=${prompts}`,
  );
  const prompt = page.getByTestId('push_notifications_modal');
  await expect(prompt).toBeVisible();
  await follow(page, SERIES_LINK);
  await endLesson(page);
  await expect(prompt).toBeHidden();
  await expect.poll(async () => (await readPlayer(page)).isRunning).toBe(true);

  await page.goBack();
  await expect(home(page)).toBeVisible();
  await expect(prompt).toBeVisible();
  // As beneath the message of a campaign.
  await page.evaluate(() => localServices.analytics.showMessage());
  await expect(prompt).toBeHidden();
  await page.evaluate(() => localServices.analytics.showMessage(false));
  await expect(prompt).toBeVisible();
  // So does a link to an account.
  await follow(page, 'lumvexa://open?email=nina%40example.com&custom_token=expired');
  await expect(page.getByTestId('sign_in_screen')).toBeVisible();
  await expect(prompt).toBeHidden();
});

test('a link during the splash leads to its tab, back to Home; one that leads nowhere changes nothing', async ({
  page,
}) => {
  await page.goto('/?skipOnboarding=true');
  await follow(page, 'lumvexa://open?screen=MY_LIST');
  const myList = page.getByText('Nothing saved yet. Tap the plus to find your first series.');
  await expect(myList).toBeVisible();
  for (const target of ['screen=WEB_VIEW_SCREEN', 'screen=constructor', 'series_id=..', 'series_id=a%2Fb']) {
    await follow(page, `lumvexa://open?${target}`);
  }
  await expect(myList).toBeVisible();
  expect(await openedByLinks(page)).toEqual(['MY_LIST']);
  await page.goBack();
  await expect(home(page)).toBeVisible();
  await expect(page.getByText('Trending Now')).toBeInViewport();
});

for (const hasMovies of [true, false]) {
  test(`a link to a series that does not exist ends on Home, ${hasMovies ? 'with' : 'without'} movies`, async ({
    page,
  }) => {
    const options = `toastVisibilityTimeMs=15000&c_enable_movies=${hasMovies}`;
    await start(page, `${opening('lumvexa://open?series_id=gone')}&${options}`);
    await expect(page.getByText('Nothing found.')).toBeVisible();
    await expect(home(page)).toBeVisible();
    await expect(page.getByText('Trending Now')).toBeVisible();
  });
}
