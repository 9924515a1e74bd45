import {buildForTests} from './tasks/buildWeb.mjs';
import {exportAndroid} from './tasks/exportAndroid.mjs';
import {install} from './tasks/install.mjs';
import {run} from './tasks/run.mjs';
import {serve} from './tasks/serve.mjs';

// One or more of: core android start scroll gallery player. Without a name, all.
const wanted = process.argv.slice(2);
const isWanted = name => wanted.length === 0 || wanted.includes(name);

await install();
if (isWanted('core')) await run('npx', ['jest', '--config', 'bench/jest.config.js', '--forceExit']);
if (isWanted('android')) {
  await exportAndroid('android');
  // Without a compiler Node runs scripts much as the phone's engine does. One thread: its own tidying counts, too.
  const engine = ['--jitless', '--no-flush-bytecode', '--single-threaded', '--expose-gc'];
  await run('node', [...engine, 'bench/androidBench.mjs']);
}

const browserBenches = ['start', 'scroll', 'gallery', 'player'].filter(isWanted);
if (browserBenches.length > 0) {
  const folder = await buildForTests();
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
  const {address, close} = await serve(folder);
  for (const name of browserBenches) {
    const browser = await openBrowser();
    await measures[name](browser, address, folder);
    await browser.close();
  }
  close();
}
process.exit(0);
