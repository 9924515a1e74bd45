import {setTimeout as sleep} from 'node:timers/promises';

import {createPhone, startApp} from '../tests/android/startApp.mjs';

const RUNS = 10;
/** What a draw leaves to do has its end by then. */
const SETTLE_MS = 1000;

const card = 'section_2_book_1';
const tabs = {
  Shorts: ['explore_tab', 'explore_watch_now_btn'],
  'My List': ['my_list_tab', 'my_list_for_you_1'],
  Me: ['me_tab', 'profile_screen'],
  Home: ['home_tab', card],
};

/** Of the processor, whatever else it has to do. */
function startTimer() {
  const start = process.cpuUsage();
  return () => {
    const {user, system} = process.cpuUsage(start);
    return (user + system) / 1000;
  };
}

/**
 * `prepare` gives what starts the app or touches it. Measured is what runs from there until the first draw that shows
 * `goal`, without the looks for it.
 */
async function measure(phone, prepare, goal) {
  await sleep(SETTLE_MS);
  globalThis.gc();
  const act = prepare();
  const readTimer = startTimer();
  let looked = 0;
  return new Promise(resolve => {
    phone.onDraw = screen => {
      const time = readTimer();
      if (screen.listTestIds().includes(goal)) {
        phone.onDraw = undefined;
        resolve({time: time - looked, views: screen.countViews()});
      } else looked += readTimer() - time;
    };
    act();
  });
}

function start(phone) {
  const app = startApp(phone);
  app.open();
  return app;
}

/** What the first days ask of a viewer. */
const prompts = ['ob_skip', 'new_series_modal_close_btn', 'engagement_modal_close_btn'];

/** A phone on which the introduction and the first prompts are over. The app was left for another each time. */
async function createUsedPhone() {
  const phone = createPhone();
  for (const answer of prompts) {
    const app = start(phone);
    await app.press(answer);
    await app.sees(card);
    await sleep(SETTLE_MS);
    phone.tell('appStateDidChange', {app_state: 'background'});
    await sleep(SETTLE_MS);
    app.close();
  }
  return phone;
}

async function lookRound(phone) {
  let app;
  const results = {'start → Home': await measure(phone, () => () => (app = start(phone)), card)};
  const press = (button, goal) => measure(phone, () => app.screen.findPress(button), goal);
  for (const time of ['first', 'again']) {
    results[`tap → player, ${time}`] = await press(card, 'player_cell_0');
    await app.press('player_back_btn');
    await app.seesNo('player_back_btn');
  }
  for (const time of ['first', 'again'])
    for (const [tab, way] of Object.entries(tabs)) results[`${tab}, ${time}`] = await press(...way);
  app.close();
  return results;
}

/** All phones side by side: a minute is long. */
async function measureRest(apps) {
  await sleep(10 * SETTLE_MS);
  globalThis.gc();
  const readTimer = startTimer();
  await sleep(60_000);
  return (readTimer() / apps.length).toFixed(0);
}

async function measureRests() {
  const phones = await Promise.all(Array.from({length: RUNS}, createUsedPhone));
  const apps = phones.map(start);
  console.log(`a minute at rest on Home: ${await measureRest(apps)} ms, mean of ${RUNS}`);
  for (const button of [card, 'player_swipe_tutorial_ok_btn'])
    await Promise.all(apps.map(app => app.press(button)));
  console.log(`a minute at rest in an episode: ${await measureRest(apps)} ms, mean of ${RUNS}`);
}

function print(name, results) {
  const times = results.map(({time}) => time).sort((one, other) => one - other);
  const [low, median, high] = [0.1, 0.5, 0.9].map(share =>
    times[Math.floor(share * times.length)].toFixed(1),
  );
  console.log(`${name}: ${median} ms (p10 ${low}, p90 ${high}), ${results[0].views} native views`);
}

// The phone's own timers don't keep the program running.
setInterval(() => undefined, 1000);
const phone = await createUsedPhone();
// Compiles what a phone has compiled already.
await lookRound(phone);
const rounds = [];
for (let run = 0; run < RUNS; run++) rounds.push(await lookRound(await createUsedPhone()));
for (const name in rounds[0])
  print(
    name,
    rounds.map(round => round[name]),
  );
await measureRests();
process.exit();
