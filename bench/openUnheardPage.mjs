import {spawn} from 'node:child_process';
import {mkdtempSync, rmSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {setTimeout as wait} from 'node:timers/promises';

import {bundledChromium} from '../scripts/tasks/bundledChromium.mjs';

/**
 * A browser that is driven past Playwright. Playwright listens to the network, and for a listener the browser keeps
 * a copy of every film that it plays: that would count as the app's memory.
 */
export async function openUnheardPage(address) {
  const {executablePath, args} = await bundledChromium(
    '--headless',
    '--mute-audio',
    '--remote-debugging-pipe',
  );
  const profile = mkdtempSync(join(tmpdir(), 'browser-'));
  const browser = spawn(executablePath, [...args, `--user-data-dir=${profile}`], {
    stdio: ['ignore', 'ignore', 'ignore', 'pipe', 'pipe'],
  });
  const [, , , input, output] = browser.stdio;
  const waiting = new Map();
  let received = '';
  output.setEncoding('utf8').on('data', text => {
    const messages = (received + text).split('\0');
    received = messages.pop();
    for (const {id, result} of messages.map(message => JSON.parse(message))) waiting.get(id)?.(result);
  });
  let sessionId;
  function send(method, params) {
    const id = waiting.size + 1;
    const answer = new Promise(resolve => waiting.set(id, resolve));
    input.write(`${JSON.stringify({id, method, params, sessionId})}\0`);
    return answer;
  }
  const {targetId} = await send('Target.createTarget', {url: 'about:blank'});
  ({sessionId} = await send('Target.attachToTarget', {targetId, flatten: true}));
  const size = {width: 375, height: 812, deviceScaleFactor: 2, mobile: true};
  await send('Emulation.setDeviceMetricsOverride', size);
  await send('Emulation.setTouchEmulationEnabled', {enabled: true});
  await send('Page.navigate', {url: address});
  async function run(expression) {
    const {result} = await send('Runtime.evaluate', {expression, returnByValue: true});
    return result.value;
  }
  return {
    send,
    run,
    async until(condition) {
      for (let look = 0; !(await run(`Boolean(${condition})`)); look++) {
        if (look > 300) throw new Error(`In vain: ${condition}`);
        await wait(100);
      }
    },
    async close() {
      const hasEnded = new Promise(resolve => browser.once('exit', resolve));
      browser.kill();
      await hasEnded;
      rmSync(profile, {recursive: true, force: true});
    },
  };
}
