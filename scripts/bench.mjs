import {buildWeb} from './tasks/buildWeb.mjs';
import {install} from './tasks/install.mjs';
import {run} from './tasks/run.mjs';
import {serve} from './tasks/serve.mjs';

// One or more of: core start scroll gallery player. Without a name, all.
const wanted = process.argv.slice(2);
const isWanted = name => wanted.length === 0 || wanted.includes(name);

await install();
if (isWanted('core')) await run('npx', ['jest', '--config', 'bench/jest.config.js', '--forceExit']);

const browserBenches = ['start', 'scroll', 'gallery', 'player'].filter(isWanted);
if (browserBenches.length > 0) {
  await buildWeb();
  const {openBrowser} = await import('../bench/browser.mjs');
  const {measureGallery, measureHomeScrolling} = await import('../bench/scrollBench.mjs');
  const {measurePlayer} = await import('../bench/playerBench.mjs');
  const {measureStart} = await import('../bench/startBench.mjs');
  const measures = {
    start: measureStart,
    scroll: measureHomeScrolling,
    gallery: measureGallery,
    player: measurePlayer,
  };
  const {address, close} = await serve('dist');
  for (const name of browserBenches) {
    const browser = await openBrowser();
    await measures[name](browser, address);
    await browser.close();
  }
  close();
}
process.exit(0);
