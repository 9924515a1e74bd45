import {cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join, resolve} from 'node:path';
import {brotliCompressSync, constants} from 'node:zlib';

import {exportApp} from '../scripts/tasks/exportApp.mjs';
import {serve} from '../scripts/tasks/serve.mjs';
import {quantiles} from './browser.mjs';

const STARTS = 9;

/** An app that imports the same packages and draws one text: what no start can be faster than. */
async function buildEmptyApp() {
  const folder = mkdtempSync(join(tmpdir(), 'empty-app-'));
  const project = JSON.parse(readFileSync('package.json', 'utf8'));
  writeFileSync(join(folder, 'package.json'), JSON.stringify({...project, main: 'entry.tsx'}));
  for (const file of ['app.json', 'babel.config.js', 'metro.config.js', 'tsconfig.json'])
    cpSync(file, join(folder, file));
  const app = JSON.parse(readFileSync('app.json', 'utf8'));
  app.expo.plugins = [];
  writeFileSync(join(folder, 'app.json'), JSON.stringify(app));
  cpSync('bench/emptyApp/entry.tsx', join(folder, 'entry.tsx'));
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  const output = join(folder, 'dist');
  await exportApp('web', output, {options: [folder]});
  return {output, remove: () => rmSync(folder, {recursive: true})};
}

/** From the page's request to the first element that matches. */
async function timeStarts(browser, address, selector, {reloads}) {
  const times = [];
  for (let start = 0; start < STARTS; start++) {
    const {page, close} = await browser.openPage();
    await page.addInitScript(wanted => {
      const look = () => {
        const element = document.querySelector(wanted);
        if (element?.getBoundingClientRect().height) globalThis.drawnAt = performance.now();
        else requestAnimationFrame(look);
      };
      requestAnimationFrame(look);
    }, selector);
    await page.goto(`${address}?skipOnboarding=true`);
    await page.waitForFunction(() => globalThis.drawnAt, undefined, {timeout: 60_000});
    for (let reload = 0; reload < reloads; reload++) {
      await page.waitForTimeout(1500);
      await page.reload();
      await page.waitForFunction(() => globalThis.drawnAt, undefined, {timeout: 60_000});
    }
    times.push(await page.evaluate(() => globalThis.drawnAt));
    await close();
  }
  return times;
}

/** What a hosted database bills: of a first start, then of an episode. */
async function countDocuments(browser, address) {
  const {page, close} = await browser.openPage();
  const count = async () => {
    await page.waitForTimeout(8000);
    const {reads, writes} = await page.evaluate(() => localServices.documents.traffic());
    return {reads: Object.values(reads).reduce((sum, one) => sum + one, 0), writes};
  };
  await page.goto(`${address}?skipOnboarding=true`);
  const start = await count();
  await page.evaluate(() => localServices.links.open('lumvexa://open?series_id=clause_nine'));
  const all = await count();
  await close();
  console.log(`documents of a first start: ${start.reads} read, ${start.writes} written`);
  console.log(`of an episode: ${all.reads - start.reads} read, ${all.writes - start.writes} written`);
}

export async function measureStart(browser, address, folder) {
  const scripts = [...readFileSync(join(folder, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g)];
  const params = {[constants.BROTLI_PARAM_QUALITY]: 5};
  const sizes = scripts.map(
    ([, file]) => brotliCompressSync(readFileSync(join(folder, file)), {params}).length,
  );
  const size = sizes.reduce((sum, one) => sum + one, 0);
  console.log(`JavaScript for the first screen, compressed: ${Math.round(size / 1000)} kB; budget 900 kB`);

  const emptyApp = await buildEmptyApp();
  const empty = await serve(emptyApp.output);
  // Browsers keep compiled scripts from the third start on.
  for (const [name, reloads] of [
    ['first start on a device', 0],
    ['later starts', 3],
  ]) {
    const emptyTimes = await timeStarts(browser, empty.address, '#empty-app', {reloads});
    const times = await timeStarts(browser, address, '[data-testid="top_banner_1"]', {reloads});
    console.log(`${name}: first card of Home ${quantiles(times)}`);
    console.log(`  first text of an empty app with the same packages: ${quantiles(emptyTimes)}`);
  }
  await countDocuments(browser, address);
  empty.close();
  emptyApp.remove();
}
