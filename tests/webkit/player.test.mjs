// The other tests in a browser run in Chromium. What Safari does another way is tried here, in its engine.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import {setTimeout as sleep} from 'node:timers/promises';

import {buildForTests} from '../../scripts/tasks/buildWeb.mjs';
import {serve} from '../../scripts/tasks/serve.mjs';
import {hasWebKit, openWebKit} from './openWebKit.mjs';

const START = '?scenario=regular&skipDownloadOnboarding=true&c_enable_pq_form=false&c_exit_recs_skip=true';

// These run in the page.
const hasServices = () => 'localServices' in globalThis;

async function leaveSeriesAt(episode) {
  const {documents} = localServices;
  const path = 'continueWatching/rosa/series/clause_nine';
  await documents.set(path, {...(await documents.get(path)), currentEpisode: episode, finished: false});
}

function openSeries() {
  // An episode that ends turns the page, too.
  HTMLMediaElement.prototype.play = async () => undefined;
  localServices.links.open('lumvexa://open?series_id=clause_nine');
}

function isInView(episode) {
  const cell = document.querySelector(`[data-testid="player_cell_${episode}"]`);
  return cell !== null && Math.abs(cell.getBoundingClientRect().top) < 1;
}

const isHome = () =>
  document.querySelector('[data-testid="section_2_book_1"]') !== null &&
  document.querySelector('[data-testid="player_episode_list"]') === null;

test(
  'a series goes on at a late episode, each key turns one page, and back leads Home',
  {skip: !hasWebKit() && "WebKitWebDriver and xvfb-run aren't installed"},
  async context => {
    const {address, close} = await serve(await buildForTests());
    context.after(close);
    const page = await openWebKit();
    context.after(page.close);
    await page.goto(`${address}?gallery=true`);
    await page.until(hasServices);
    await page.run(leaveSeriesAt, 50);

    await page.goto(address + START);
    await page.until(hasServices);
    await page.run(openSeries);
    await page.until(isInView, 50);
    await page.tap('player_swipe_tutorial_ok_btn');
    for (const [key, episode] of [
      ['ArrowDown', 51],
      ['ArrowDown', 52],
      ['ArrowDown', 53],
      ['ArrowUp', 52],
    ]) {
      await page.press(key);
      await page.until(isInView, episode);
    }
    // The pages that are built now mustn't move the list.
    await sleep(2_000);
    assert.ok(await page.run(isInView, 52));
    await page.back();
    await page.until(isHome);
  },
);
