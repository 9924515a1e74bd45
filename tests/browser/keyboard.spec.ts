import {expect, test} from '@playwright/test';

test.beforeEach(async ({page}) => {
  await page.goto('/?scenario=regular');
  await expect(page.getByTestId('splash')).toHaveCount(0);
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
