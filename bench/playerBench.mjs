import {setTimeout as wait} from 'node:timers/promises';

import {quantiles, swipe} from './browser.mjs';
import {openUnheardPage} from './openUnheardPage.mjs';

/** What is swiped through, and how a page opens it. */
const lists = [
  // Sixty episodes.
  {name: 'episode', open: "localServices.links.open('lumvexa://open?series_id=clause_nine')"},
  {name: 'clip', open: `document.querySelector('[data-testid="explore_tab"]').click()`},
];

/** Without what opens by itself and stops every swipe. */
const START =
  '?scenario=regular&rateUsEpisodeThreshold=1000&skipDownloadOnboarding=true&c_enable_pq_form=false&rcj_enable_movie_promotion={}';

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

/** Down through thirty cells and up again. */
function swipeOn(devtools, turn) {
  const isDown = turn % 60 < 30;
  // Over half the page: a made-up finger has no speed when it leaves the glass.
  return swipe(devtools, {x: 180, y: isDown ? 680 : 130}, {x: 180, y: isDown ? 130 : 680}, 64);
}

async function openList(address, open, network) {
  const page = await openUnheardPage(address + START);
  await page.until(`document.querySelector('[data-testid="section_2_book_1"]')`);
  await wait(3000);
  if (network) {
    await page.send('Network.enable');
    await page.send('Network.emulateNetworkConditions', network);
  }
  await page.run(closeTutorial);
  await page.run(open);
  await page.until(`document.querySelector('[data-testid^="player_cell_"] video')`);
  await wait(5000);
  await page.run(`(${watchCells})()`);
  await wait(500);
  await page.run('firstFrames.splice(0)');

  let turn = 0;
  const countPlayers = () => page.run('localServices.video.players()');
  return {
    close: page.close,
    /** Swipes until there have been so many in all. */
    async swipe(total, pause) {
      let mostPlayers = 0;
      for (; turn < total; turn++) {
        await swipeOn(page, turn);
        await wait(pause);
        mostPlayers = Math.max(mostPlayers, await countPlayers());
      }
      return {times: await page.run('firstFrames.splice(0)'), mostPlayers};
    },
    /** The players that have left are gone by then. An episode that ends meanwhile brings the next one in. */
    async rest() {
      let players = Infinity;
      for (let look = 0; look < 8; look++) {
        await wait(500);
        players = Math.min(players, await countPlayers());
      }
      await page.send('HeapProfiler.collectGarbage');
      return players;
    },
  };
}

async function measureList(browser, address, {name, open}) {
  const list = await openList(address, open);
  const first = await list.swipe(20, 600);
  await list.rest();
  const early = browser.memory();
  const warm = await list.swipe(60, 600);
  const players = await list.rest();
  const fast = await list.swipe(100, 250);
  await list.rest();
  const late = browser.memory();
  await list.close();
  const times = [...first.times, ...warm.times];
  console.log(`${name} current to first frame, warm: ${quantiles(times)}; budget p50 5, p90 50`);
  console.log(`  players ${players} at rest, ${warm.mostPlayers} at the most; budget 3 and 5`);
  console.log(`  swiping fast: ${quantiles(fast.times)}; ${fast.mostPlayers} players at the most; budget 5`);
  console.log(`  browser memory after 20 swipes ${early} MB, after 100 ${late} MB; budget 1.1 times`);

  const network = {offline: false, latency: 40, downloadThroughput: 1_250_000, uploadThroughput: 1_250_000};
  const slowList = await openList(address, open, network);
  const cold = await slowList.swipe(20, 1200);
  await slowList.close();
  console.log(`  cold, over 10 Mbit/s and 40 ms: ${quantiles(cold.times)}; budget p90 116`);
}

/** The series player, then the feed of clips. */
export async function measurePlayer(browser, address) {
  for (const list of lists) await measureList(browser, address, list);
}
