import {chromium} from '@playwright/test';
import {execFileSync} from 'node:child_process';

import {bundledChromium} from '../scripts/tasks/bundledChromium.mjs';

const phone = {viewport: {width: 375, height: 812}, hasTouch: true, isMobile: true, deviceScaleFactor: 2};

/** The bundled browser with a phone's page, a finger, and eyes on frames. */
export async function openBrowser() {
  const browser = await chromium.launch(
    await bundledChromium('--autoplay-policy=no-user-gesture-required', '--enable-precise-memory-info'),
  );
  return {
    async openPage() {
      const context = await browser.newContext(phone);
      const page = await context.newPage();
      const devtools = await context.newCDPSession(page);
      await page.addInitScript(watchFrames);
      return {page, devtools, swipe: (...way) => swipe(devtools, ...way), close: () => context.close()};
    },
    /** Resident memory of the pages of all browsers that were opened here, in MB. */
    memory() {
      const rows = execFileSync('ps', ['-eo', 'pid=,ppid=,rss=,args=']).toString().trim().split('\n');
      const processes = rows.map(row => row.trim().split(/\s+/));
      const parents = new Map(processes.map(([id, parent]) => [id, parent]));
      const own = processes.filter(
        ([, parent, , ...command]) =>
          parents.get(parent) === String(process.pid) &&
          /--type=(renderer|gpu-process)/.test(command.join(' ')),
      );
      return Math.round(own.reduce((sum, [, , size]) => sum + Number(size), 0) / 1024);
    },
    close: () => browser.close(),
  };
}

function watchFrames() {
  globalThis.frameTimes = [];
  globalThis.busyFrames = 0;
  new PerformanceObserver(list => {
    for (const {scripts} of list.getEntries()) if (scripts.length > 0) busyFrames++;
  }).observe({type: 'long-animation-frame'});
  let last = performance.now();
  const next = now => {
    frameTimes.push(now - last);
    last = now;
    requestAnimationFrame(next);
  };
  requestAnimationFrame(next);
}

/** Frame times since the last call, and in how many of the long ones the page's own code ran. */
export const takeFrames = page =>
  page.evaluate(() => {
    const frames = {times: frameTimes.splice(0), busy: busyFrames};
    globalThis.busyFrames = 0;
    return frames;
  });

export async function swipe(devtools, from, to, duration = 160) {
  const steps = Math.max(4, Math.round(duration / 16));
  const touch = (type, touchPoints) => devtools.send('Input.dispatchTouchEvent', {type, touchPoints});
  await touch('touchStart', [from]);
  for (let step = 1; step <= steps; step++) {
    const at = (one, other) => one + ((other - one) * step) / steps;
    await touch('touchMove', [{x: at(from.x, to.x), y: at(from.y, to.y)}]);
    await new Promise(resolve => setTimeout(resolve, 16));
  }
  await touch('touchEnd', []);
}

const at = (sorted, share) => sorted[Math.min(sorted.length - 1, Math.floor(sorted.length * share))] ?? NaN;

export function quantiles(times) {
  const sorted = [...times].sort((one, other) => one - other);
  return `p50 ${at(sorted, 0.5).toFixed(1)}, p90 ${at(sorted, 0.9).toFixed(1)}, worst ${at(sorted, 1).toFixed(0)} ms (n ${times.length})`;
}
