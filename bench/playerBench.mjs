import {setTimeout as wait} from 'node:timers/promises';

import {quantiles, swipe} from './browser.mjs';
import {openUnheardPage} from './openUnheardPage.mjs';

const SWIPES = 200;

/** What is swiped through, and how a page opens it. */
const lists = [
  // Sixty episodes.
  {name: 'episode', open: "localServices.links.open('lumvexa://open?series_id=clause_nine')"},
  {name: 'clip', open: `document.querySelector('[data-testid="explore_tab"]').click()`},
];

/** The player shows it once, later on a slow machine. */
const closeTutorial = `setInterval(
  () => document.querySelector('[data-testid="player_swipe_tutorial_ok_btn"]')?.click(),
  500,
)`;

/** Notes for each cell how long after it filled the screen its picture was there. */
function watchCells() {
  globalThis.firstFrames = [];
  let current;
  let since = 0;
  let isWaiting = false;
  setInterval(() => {
    const cells = [...document.querySelectorAll('[data-testid^="player_cell_"]')];
    const middle = innerHeight / 2;
    const inView = cells.find(cell => {
      const {top, bottom} = cell.getBoundingClientRect();
      return top <= middle && bottom > middle;
    });
    const id = inView?.dataset.testid;
    if (id && id !== current) {
      current = id;
      since = performance.now();
      isWaiting = true;
    }
    const video = inView?.querySelector('video');
    if (isWaiting && video && video.readyState >= 2 && !video.seeking) {
      isWaiting = false;
      firstFrames.push(performance.now() - since);
    }
  }, 1);
}

/** Down through fifty cells and up again. */
function swipeOn(devtools, turn) {
  const isDown = turn % 100 < 50;
  // Over half the page: a made-up finger has no speed when it leaves the glass.
  return swipe(devtools, {x: 180, y: isDown ? 680 : 130}, {x: 180, y: isDown ? 130 : 680}, 120);
}

async function swipeThrough(browser, address, {open, network, pause, swipes}) {
  const {page, devtools, close} = await browser.openPage();
  await page.goto(`${address}?scenario=regular`);
  await page.waitForSelector('[data-testid="section_2_book_1"]');
  await page.waitForTimeout(3000);
  if (network) await devtools.send('Network.emulateNetworkConditions', network);
  await page.evaluate(closeTutorial);
  await page.evaluate(open);
  await page.waitForSelector('[data-testid^="player_cell_"]', {state: 'attached'});
  await page.waitForTimeout(6000);
  await page.evaluate(watchCells);
  await page.waitForTimeout(500);
  await page.evaluate(() => firstFrames.splice(0));
  let mostPlayers = 0;
  for (let turn = 0; turn < swipes; turn++) {
    await swipeOn(devtools, turn);
    await page.waitForTimeout(pause);
    mostPlayers = Math.max(mostPlayers, await page.evaluate(() => localServices.video.players()));
  }
  // An episode that ends meanwhile brings the next one in: the fewest are those at rest.
  let atRest = Infinity;
  for (let look = 0; look < 12; look++) {
    await page.waitForTimeout(500);
    atRest = Math.min(atRest, await page.evaluate(() => localServices.video.players()));
  }
  const times = await page.evaluate(() => firstFrames);
  await close();
  return {times, mostPlayers, atRest};
}

async function measureMemory(browser, address, open) {
  const page = await openUnheardPage(`${address}?scenario=regular`);
  await wait(8000);
  await page.run(closeTutorial);
  await page.run(open);
  await wait(7000);
  const memory = [];
  for (let turn = 0; turn < SWIPES; turn++) {
    await swipeOn(page, turn);
    await wait(600);
    if (turn !== 19 && turn !== SWIPES - 1) continue;
    // The players that have left are gone by then.
    await wait(3000);
    await page.send('HeapProfiler.collectGarbage');
    memory.push(browser.memory());
  }
  await page.close();
  return memory;
}

async function measureList(browser, address, {name, open}) {
  const warm = await swipeThrough(browser, address, {open, pause: 900, swipes: SWIPES});
  console.log(`${name} current to first frame, warm: ${quantiles(warm.times)}; budget p50 5, p90 50`);
  console.log(`  players ${warm.atRest} at rest, ${warm.mostPlayers} at the most; budget 3 and 5`);
  const [early, late] = await measureMemory(browser, address, open);
  console.log(`  browser memory after 20 swipes ${early} MB, after ${SWIPES} ${late} MB; budget 1.2 times`);

  const fast = await swipeThrough(browser, address, {open, pause: 250, swipes: 60});
  console.log(`  swiping fast: ${quantiles(fast.times)}; ${fast.mostPlayers} players at the most; budget 5`);

  const network = {offline: false, latency: 40, downloadThroughput: 1_250_000, uploadThroughput: 1_250_000};
  const cold = await swipeThrough(browser, address, {open, network, pause: 1200, swipes: 45});
  console.log(`  cold, over 10 Mbit/s and 40 ms: ${quantiles(cold.times)}; budget p90 116`);
}

/** The series player, then the feed of clips. */
export async function measurePlayer(browser, address) {
  for (const list of lists) await measureList(browser, address, list);
}
