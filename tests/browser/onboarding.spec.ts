import {expect, test, type Page} from '@playwright/test';

import {splashEnd} from './splashEnd';
import {tapRestless} from './tapRestless';

const home = (page: Page) => page.getByTestId('home_screen');

test('a new viewer tells their taste, picks a series and finds Home behind it', async ({page}) => {
  test.slow();
  await page.goto('/');
  await page.getByTestId('ob_start').click();
  await page.getByTestId('ob_tag_mafia').click();
  await page.getByTestId('ob_continue').click();
  await page.getByTestId('ob_option_evening').click();
  await page.getByTestId('ob_option_friends').click();
  await tapRestless(page.getByTestId('engagement_modal_login_button'));
  await expect(page.getByTestId('sign_in_screen')).toBeVisible();
  // The browser hears of the new screen a moment after the viewer sees it.
  await page.waitForTimeout(1_000);
  await page.goBack();
  await page.getByTestId('engagement_modal_close_btn').click();
  await expect(page.getByTestId('ob_loading_modal')).toBeVisible();
  await page.getByTestId('ob_select_play').click();
  await expect(page.getByTestId('player_screen')).toBeVisible();
  await page.getByTestId('player_swipe_tutorial_ok_btn').click();

  await page.goBack();
  await expect(home(page)).toBeVisible();
  await page.reload();
  await expect(home(page)).toBeVisible();
  expect(await page.evaluate(() => localServices.crashReports.errors().map(({id}) => id))).toEqual([]);
});

test('who comes by a link sees its series first; a link during onboarding waits for its end', async ({
  page,
}) => {
  test.slow();
  const link = 'lumvexa://open?series_id=clause_nine';
  await page.goto(`/?link=${encodeURIComponent(link)}`);
  await expect(page.getByTestId('player_screen')).toBeVisible();

  await page.goto('/?scenario=new');
  await splashEnd(page);
  await page.evaluate(url => localServices.links.open(url), link);
  await expect(page.getByTestId('ob_start')).toBeVisible();
  // Closed and opened again, the app still knows.
  await page.reload();
  await page.getByTestId('ob_skip').click();
  await expect(page.getByTestId('player_screen')).toBeVisible();
});

test('a link during the questions can lead the pick after the long curtain; a collection replaces the pick', async ({
  page,
}) => {
  test.slow();
  await page.goto('/');
  await page.getByTestId('ob_start').click();
  await page.evaluate(() => {
    localServices.remoteConfig.update({
      onboarding_late_attribution_variant: 'B',
      onboarding_loader_type: 'B',
    });
    localServices.links.open('lumvexa://open?series_id=clause_nine');
  });
  await page.getByTestId('ob_pick_for_me').click();
  await page.getByTestId('ob_option_evening').click();
  await page.getByTestId('ob_option_friends').click();
  await page.getByTestId('engagement_modal_close_btn').click();
  await expect(page.getByText('One episode before bed').first()).toBeInViewport();
  await expect(page.getByTestId('ob_loading_modal')).toHaveCount(0, {timeout: 20_000});
  await expect(page.getByTestId('ob_select_series_name')).toHaveText('Clause Nine: Marry Me');

  await page.evaluate(() => localServices.links.open('lumvexa://series/wedlock'));
  await expect(page.getByTestId('ob_select_card_2')).toHaveAttribute('aria-label', 'Married by Elevator');
});

test('a link that ends onboarding at its offer to sign in takes the offer along', async ({page}) => {
  await page.goto('/');
  await page.getByTestId('ob_start').click();
  await page.getByTestId('ob_pick_for_me').click();
  await page.getByTestId('ob_option_evening').click();
  await page.getByTestId('ob_option_friends').click();
  await expect(page.getByTestId('login_modal')).toBeVisible();
  for (const [name, testId] of [
    ['MY_LIST', 'my_list_screen'],
    ['SEARCH', 'search_screen'],
  ] as const) {
    await page.evaluate(screen => localServices.links.open(`lumvexa://open?screen=${screen}`), name);
    await expect(page.getByTestId(testId)).toBeVisible();
  }
  await expect(page.getByTestId('login_modal')).toHaveCount(0);
});

test('who told their taste before the app was closed finds the pick, and back leaves it for Home', async ({
  page,
}) => {
  await page.goto('/');
  await page.getByTestId('ob_start').click();
  await page.getByTestId('ob_tag_mafia').click();
  await page.getByTestId('ob_continue').click();
  await expect(page.getByTestId('ob_option_evening')).toBeVisible();
  await page.reload();
  // A mouse that swipes presses nothing. A press on the next card brings it to the middle.
  await page.getByTestId('ob_select_card_1').hover();
  await page.mouse.down();
  await page.mouse.move(0, 400, {steps: 5});
  await page.mouse.up();
  const next = page.getByTestId('ob_select_card_3');
  const name = await next.getAttribute('aria-label');
  await next.click({position: {x: 10, y: 100}});
  await expect(page.getByTestId('ob_select_series_name')).toHaveText(name!);
  await page.goBack();
  await expect(home(page)).toBeVisible();
});
