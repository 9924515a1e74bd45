// Runs the code of the Android app on a made-up phone. It finds what unit tests and the browser don't: modules that
// run in the wrong order, a package's native calls at the start, faults that a `.web` twin hides.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import {setTimeout as sleep} from 'node:timers/promises';

import {createPhone, startApp} from './startApp.mjs';

test('a new viewer opens a series, returns, goes through the tabs, and starts at Home the next time', async () => {
  const phone = createPhone();
  const app = startApp(phone);
  app.open();
  await app.press('ob_skip');
  await app.press('section_2_book_1');
  await app.sees('player_cell_0');
  await app.press('player_back_btn');
  await app.seesNo('player_back_btn');
  for (const [tab, content] of [
    ['explore_tab', 'explore_watch_now_btn'],
    ['my_list_tab', 'my_list_for_you_1'],
    ['me_tab', 'profile_section_coming_soon'],
  ]) {
    await app.press(tab);
    await app.sees(content);
  }
  // What is a second old survives every end of the app.
  await sleep(1_500);
  app.close();

  const next = startApp(phone);
  next.open();
  await next.sees('section_2_book_1');
  next.close();
});

test('a tap on the widget plays its series each time', async () => {
  const phone = createPhone();
  const app = startApp(phone);
  app.open();
  await app.press('ob_skip');
  await app.sees('section_2_book_1');
  phone.link = 'lumvexa://widget/recommendation/clause_nine';
  for (let taps = 0; taps < 2; taps++) {
    app.leave();
    app.open();
    await app.sees('player_cell_0');
  }
  app.close();
});

test('the widget shows a series, also while the app is closed', async () => {
  const phone = createPhone();
  const app = startApp(phone);
  app.open();
  await app.press('ob_skip');
  await app.until(() => phone.widget);
  app.close();

  const {widget} = phone;
  phone.widget = undefined;
  const closed = startApp(phone);
  closed.runTask('RNWidgetBackgroundTask', {
    widgetAction: 'WIDGET_UPDATE',
    widgetId: 1,
    width: 170,
    height: 190,
  });
  await closed.until(() => phone.widget);
  assert.equal(phone.widget, widget);
});

test('with the hosted services a new viewer gets an id, sees Home, and keeps both', async () => {
  const phone = createPhone({isHosted: true});
  const app = startApp(phone);
  app.open();
  await app.press('ob_skip');
  await app.sees('section_2_book_1');
  const viewers = () => [...phone.documents.keys()].filter(path => /^users\/[^/]+$/.test(path));
  assert.deepEqual(viewers(), [`users/${phone.user.uid}`]);
  await sleep(1_500);
  app.close();

  const next = startApp(phone);
  next.open();
  await next.sees('section_2_book_1');
  assert.equal(viewers().length, 1);
  next.close();
});
