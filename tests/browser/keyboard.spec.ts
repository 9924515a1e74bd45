import {expect, test, type Page} from '@playwright/test';

import {QUIET} from './quiet';
import {splashEnd} from './splashEnd';

test.beforeEach(async ({page}) => {
  await page.goto('/?scenario=regular');
  await splashEnd(page);
});

test('Tab goes from card to card of the sub-tab in view, and each is seen', async ({page}) => {
  const card = (place: number) => page.getByTestId('sub_exclusives').getByTestId(`section_1_book_${place}`);
  await page.getByTestId('home_top_tab_exclusives').click();
  await card(12).waitFor();
  await page.getByTestId('home_top_tab_categories').focus();
  for (let place = 1; place <= 12; place++) {
    await page.keyboard.press('Tab');
    await expect(card(place)).toBeFocused();
    await expect(card(place)).toBeInViewport({ratio: 0.9});
  }
});

test('Tab goes on in order where a list draws its next cards', async ({page}) => {
  await page.getByTestId('home_top_tab_categories').click();
  const cards = page.getByTestId('categories_screen');
  await cards.getByTestId('section_1_book_1').focus();
  for (let place = 2; place <= 20; place++) {
    await page.keyboard.press('Tab');
    await expect(cards.getByTestId(`section_1_book_${place}`)).toBeFocused();
    await expect(cards.getByTestId(`section_1_book_${place}`)).toBeInViewport({ratio: 0.9});
  }
});

test('what a viewer writes as feedback is sent', async ({page}) => {
  await page.evaluate(() => localServices.links.open('lumvexa://open?screen=LEAVE_FEEDBACK'));
  await page.getByTestId('feedback_advice').click();
  await page.keyboard.type('More cliffhangers');
  await page.getByTestId('feedback_face_4').click();
  await page.getByTestId('feedback_send_btn').click();
  const answers = await page.evaluate(() =>
    localServices.analytics.events().filter(({name}) => name === 'question_answered'),
  );
  expect(answers.at(-1)?.parameters).toMatchObject({type: 'send', value: 'More cliffhangers'});
});

/** Whether a tap would press the button, as soon as it is in the window. */
const takesTap = (page: Page, testID: string) =>
  page.evaluate(
    id =>
      new Promise<boolean>(resolve => {
        function look() {
          const button = document.querySelector(`[data-testid="${id}"]`);
          const {x, y, width, height} = button?.getBoundingClientRect() ?? new DOMRect(0, Infinity);
          if (y + height > innerHeight) requestAnimationFrame(look);
          else resolve(button!.contains(document.elementFromPoint(x + width / 2, y + height / 2)));
        }
        look();
      }),
    testID,
  );

test('a sheet takes the focus and gives it back, but not the second tap on what opened it', async ({
  page,
}) => {
  await page.evaluate(() => localServices.links.open('lumvexa://open?screen=EDIT_MY_LIST'));
  await page.getByTestId('edit_my_list_book_1').tap();
  const opener = page.getByTestId('edit_my_list_delete_btn');
  const isEarlyTapTaken = takesTap(page, 'delete_confirmation_delete_btn');
  await opener.tap();
  expect(await isEarlyTapTaken).toBe(false);
  await expect.poll(() => takesTap(page, 'delete_confirmation_delete_btn')).toBe(true);
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(page.getByTestId('delete_confirmation_delete_btn')).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(opener).toBeFocused();
});

test('the episode has the focus again once the rating and the lesson over it have gone', async ({page}) => {
  const link = encodeURIComponent('lumvexa://open?series_id=clause_nine');
  await page.goto(`/?scenario=regular&${QUIET}&rateUsEpisodeThreshold=2&link=${link}`);
  // The store.
  await page.evaluate(() => void (window.open = () => null));
  await page.getByTestId('rate_us_send_btn').press('Enter');
  await page.getByTestId('player_swipe_tutorial_ok_btn').press('Enter');
  // On a busy machine the next one may play by now.
  const focused = page.locator('[data-testid^="player_cell_"] :focus');
  await expect(focused).toHaveAttribute('data-testid', /^player_(play|pause)_btn$/);
  await expect(focused).toBeInViewport();
});

test('a row of cards is one stop, where arrow keys go from card to card', async ({page}) => {
  const card = (row: number, place: number) =>
    page.getByTestId('home_screen').getByTestId(`section_${row}_book_${place}`).first();
  await card(2, 1).focus();
  for (let place = 2; place <= 6; place++) {
    // A row draws its cards ahead, on a busy machine a moment later.
    await card(2, place).waitFor({state: 'attached'});
    await page.keyboard.press('ArrowRight');
    await expect(card(2, place)).toBeFocused();
  }
  await expect(card(2, 6)).toBeInViewport({ratio: 1});
  await page.keyboard.press('Tab');
  await expect(card(3, 1)).toBeFocused();
  await page.keyboard.press('Shift+Tab');
  await expect(card(2, 6)).toBeFocused();
});

test('Escape closes an alert and leaves the window beneath it', async ({page}) => {
  await page.goto('/?scenario=regular&id=local');
  await splashEnd(page);
  const time = page.getByRole('dialog', {name: 'What time is it?'});
  await time.waitFor();
  await page.keyboard.press('Escape');
  await expect(time).toBeHidden();
  await page.getByRole('button', {name: 'Tester menu'}).click();
  const row = page.getByText('AI: Main Screen Recommendations');
  await row.click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(alert).toBeHidden();
  await expect(row).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(row).toBeHidden();
});
