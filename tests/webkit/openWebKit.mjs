import {spawn, spawnSync} from 'node:child_process';
import {setTimeout as sleep} from 'node:timers/promises';

import {findFreePort} from '../../scripts/tasks/findFreePort.js';

const HOST = '127.0.0.1';
const KEYS = {ArrowUp: '\uE013', ArrowDown: '\uE015'};

export const hasWebKit = () =>
  ['WebKitWebDriver', 'xvfb-run'].every(name => !spawnSync(name, ['--help']).error);

/** On a screen of its own. */
async function startDriver() {
  const port = await findFreePort(HOST);
  const driver = spawn(
    'xvfb-run',
    ['-a', '-s', '-screen 0 1280x1280x24', 'WebKitWebDriver', `--host=${HOST}`, `--port=${port}`],
    // A group of its own: the browser is a child of its starter's child.
    {detached: true, stdio: 'ignore'},
  );
  const hasEnded = new Promise(resolve => driver.on('exit', resolve));
  const kill = () => {
    try {
      process.kill(-driver.pid);
    } catch {
      // It has ended by itself.
    }
  };
  process.on('exit', kill);
  const stop = async () => {
    kill();
    await hasEnded;
  };
  return {address: `http://${HOST}:${port}`, stop};
}

/** Slow machines are no failure. */
async function until(ask, what) {
  for (const last = Date.now() + 60_000; Date.now() < last; await sleep(100)) {
    const answer = await ask().catch(() => undefined);
    if (answer) return answer;
  }
  throw new Error(`In vain: ${what}`);
}

/** Safari's engine with an empty profile and a phone's window. */
export async function openWebKit() {
  const {address, stop} = await startDriver();
  async function send(method, path, body) {
    const response = await fetch(address + path, {method, body: body && JSON.stringify(body)});
    const {value} = await response.json();
    if (value?.error) throw new Error(`${value.error}: ${value.message}`);
    return value;
  }
  await until(() => send('GET', '/status'), 'the driver');
  const {sessionId} = await send('POST', '/session', {capabilities: {}});
  const post = (path, body = {}) => send('POST', `/session/${sessionId}${path}`, body);
  await post('/window/rect', {width: 375, height: 812});

  /** The function runs in the page. */
  const run = (task, ...args) => post('/execute/sync', {script: `return (${task})(...arguments)`, args});
  return {
    run,
    until: (task, ...args) => until(() => run(task, ...args), `${task} ${args}`),
    goto: url => post('/url', {url}),
    back: () => post('/back'),
    async tap(testID) {
      const target = {using: 'css selector', value: `[data-testid="${testID}"]`};
      const [id] = Object.values(await until(() => post('/element', target), testID));
      await post(`/element/${id}/click`);
    },
    press(key) {
      const actions = ['keyDown', 'keyUp'].map(type => ({type, value: KEYS[key]}));
      return post('/actions', {actions: [{type: 'key', id: 'keyboard', actions}]});
    },
    close: stop,
  };
}
