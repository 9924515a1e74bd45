import {clockControls} from '../clock/clock';
import {createKeyValueStore} from '../keyValueStore/keyValueStore';
import {networkControls} from '../network/network';
import {otherWindows} from '../window/otherWindows';
import {DownloadError, DownloadErrorCode, type DownloadFiles} from './DownloadFiles';
import {DownloadQueue} from './DownloadQueue';

const SIZE = 100;
const settle = () => clockControls.advance(0);

/** Files arrive as far as the test lets them. */
function createServer() {
  const stored = new Map<string, number>();
  let current: {key: string; arrive(bytes: number): void; fail(code: number): void} | undefined;
  const files: DownloadFiles = {
    list: async () => [...stored.keys()],
    getSize: async key => stored.get(key) ?? 0,
    fetch: ({key}, signal, onProgress) =>
      new Promise((resolve, reject) => {
        signal.addEventListener('abort', () => resolve(false));
        current = {
          key,
          arrive(bytes) {
            const received = Math.min(SIZE, (stored.get(key) ?? 0) + bytes);
            stored.set(key, received);
            onProgress({received, expected: SIZE});
            if (received === SIZE) resolve(true);
          },
          fail: code => reject(new DownloadError(code)),
        };
      }),
    getAddress: async key => (stored.has(key) ? `file:///${key}` : undefined),
    delete: async key => void stored.delete(key),
    getFreeBytes: async () => undefined,
  };
  return {files, stored, current: () => current!};
}

let store: ReturnType<typeof createKeyValueStore>;
const ids = ['e1', 'e2', 'e3'];

beforeEach(() => {
  store = createKeyValueStore({id: expect.getState().currentTestName!});
});
afterEach(() => networkControls.reset());

async function start(
  server: ReturnType<typeof createServer>,
  queue = new DownloadQueue(server.files, store),
) {
  const ended: string[] = [];
  queue.setDownloadListener({
    onDownloadProgress: () => undefined,
    onDownloadStateChanged: () => undefined,
    onDownloadComplete: (task, error) => void ended.push(`${task.getVideoId()} ${error?.code ?? 'whole'}`),
  });
  for (const id of ids)
    queue.resumeDownloadTask(await queue.createUrlDownloadTask([`https://films/${id}`], `key-${id}`, id));
  await settle();
  const states = async () => (await queue.loadAllTasks()).map(({state}) => state);
  return {queue, ended, states};
}

test('one file after the other; each rests, goes on and is taken back at any moment', async () => {
  const server = createServer();
  const {queue, ended, states} = await start(server);
  expect(await states()).toEqual(['running', 'waiting', 'waiting']);

  server.current().arrive(40);
  const [first, second] = await queue.loadAllTasks();
  queue.suspendDownloadTask(first!);
  await settle();
  expect(await states()).toEqual(['suspended', 'running', 'waiting']);

  // The next one in order starts, and what was cancelled leaves nothing behind.
  server.current().arrive(10);
  queue.cancelDownloadTask(second!);
  queue.resumeDownloadTask(first!);
  await settle();
  expect([...server.stored.entries()]).toEqual([['key-e1', 40]]);
  server.current().arrive(SIZE);
  await settle();
  server.current().fail(DownloadErrorCode.NoSpace);
  await settle();
  expect(await states()).toEqual(['completed', 'failed']);
  expect(ended).toEqual(['e1 whole', `e3 ${DownloadErrorCode.NoSpace}`]);
});

test('after a restart begun files go on from where they were, and strange ones are gone', async () => {
  const server = createServer();
  await start(server);
  server.current().arrive(SIZE);
  await settle();
  server.current().arrive(30);
  server.stored.set('left over', 5);

  const later = new DownloadQueue(server.files, store);
  const tasks = await later.loadAllTasks();
  expect(tasks.map(({state, countOfBytesReceived}) => [state, countOfBytesReceived])).toEqual([
    ['completed', SIZE],
    ['suspended', 30],
    ['suspended', 0],
  ]);
  expect(server.stored.has('left over')).toBe(false);
});

test('a damaged note costs its own download only', async () => {
  const server = createServer();
  await start(server);
  store.set('e1', '{"url":"https://fil');
  store.set('e2', '{"state":"unheard of"}');
  const later = new DownloadQueue(server.files, store);
  expect((await later.loadAllTasks()).map(task => task.getVideoId())).toEqual(['e3']);
  expect(store.getAllKeys()).toEqual(['e3']);
});

test('windows of the app see what the others have begun, and load nothing that they took back', async () => {
  const server = createServer();
  const other = new DownloadQueue(server.files, store);
  await other.loadAllTasks();
  const {queue} = await start(server);
  server.current().arrive(SIZE);
  await settle();
  const seen = await other.loadAllTasks();
  expect(seen.map(({state}) => state)).toEqual(['completed', 'suspended', 'suspended']);

  for (const task of await queue.loadAllTasks()) queue.cancelDownloadTask(task);
  await settle();
  for (const task of seen) other.resumeDownloadTask(task);
  await settle();
  expect(await other.loadAllTasks()).toEqual([]);
  expect(server.stored.size).toBe(0);
});

test('what is taken back or paused in one window rests in the others, which load the same', async () => {
  const tell: ((videoId: string) => void)[] = [];
  jest.spyOn(otherWindows, 'onWrite').mockImplementation(listener => {
    tell.push(listener);
    return () => undefined;
  });
  const server = createServer();
  const {queue, states} = await start(server);
  const other = new DownloadQueue(server.files, store);
  const seen = await other.loadAllTasks();
  for (const task of seen) other.resumeDownloadTask(task);
  await settle();

  const [first, second, third] = await queue.loadAllTasks();
  queue.cancelDownloadTask(first!);
  tell[1]!('e1');
  await settle();
  expect(seen.map(({state}) => state)).toEqual(['running', 'running', 'waiting']);
  server.current().arrive(SIZE);
  await settle();
  expect(server.stored.has('key-e1')).toBe(false);

  for (const task of [second!, third!]) queue.suspendDownloadTask(task);
  tell[1]!('e3');
  await settle();
  expect(await states()).toEqual(['completed', 'suspended']);
  expect(seen[2]!.state).toBe('suspended');
});

test('a window that loads nothing itself pauses what another one loads, and both go on with it', async () => {
  const tell: ((videoId: string) => void)[] = [];
  jest.spyOn(otherWindows, 'onWrite').mockImplementation(listener => {
    tell.push(listener);
    return () => undefined;
  });
  const {states} = await start(createServer());
  const other = new DownloadQueue(createServer().files, store);
  const seen = await other.loadAllTasks();
  const press = (button: 'suspendDownloadTask' | 'resumeDownloadTask') => {
    for (const task of seen) other[button](task);
    for (const id of ids) tell[0]!(id);
    return settle();
  };
  await press('suspendDownloadTask');
  expect(await states()).toEqual(['suspended', 'suspended', 'suspended']);
  await press('resumeDownloadTask');
  expect(await states()).toEqual(['running', 'waiting', 'waiting']);
});

test('a file that came whole just before the app was closed is not fetched again', async () => {
  const server = createServer();
  await start(server);
  server.current().arrive(60);
  server.stored.set('key-e1', SIZE);

  const {ended, states} = await start(server, new DownloadQueue(server.files, store));
  expect(await states()).toEqual(['completed', 'running', 'waiting']);
  expect(ended).toEqual(['e1 whole']);
  expect(server.current().key).toBe('key-e2');
});

test('without a network a download waits; a broken line or a busy server is tried again before it counts as failed', async () => {
  const server = createServer();
  const {ended, states} = await start(server);
  networkControls.setOnline(false);
  await settle();
  expect(await states()).toEqual(['waiting', 'waiting', 'waiting']);
  networkControls.setOnline(true);
  await settle();
  for (const [code, wait] of [
    [DownloadErrorCode.Network, 1_000],
    [500, 4_000],
    [429, 10_000],
  ] as const) {
    server.current().fail(code);
    await settle();
    await clockControls.advance(wait);
  }
  expect(ended).toEqual([]);
  server.current().fail(DownloadErrorCode.Network);
  await settle();
  expect(await states()).toEqual(['failed', 'running', 'waiting']);
  expect(ended).toEqual([`e1 ${DownloadErrorCode.Network}`]);
});

test('a line that carries nothing makes downloads wait, and one try a minute finds out whether it does', async () => {
  const server = createServer();
  const {ended, states} = await start(server);
  const fail = async () => {
    server.current().fail(DownloadErrorCode.Network);
    await settle();
  };
  networkControls.setOnline(false, true);
  await settle();
  expect(await states()).toEqual(['running', 'waiting', 'waiting']);
  await fail();
  expect(await states()).toEqual(['waiting', 'waiting', 'waiting']);
  await clockControls.advance(60_000);
  expect(await states()).toEqual(['running', 'waiting', 'waiting']);
  await fail();
  networkControls.setOnline(true);
  await settle();
  server.current().arrive(SIZE);
  await settle();
  expect(await states()).toEqual(['completed', 'running', 'waiting']);
  expect(ended).toEqual(['e1 whole']);
});

test('two episodes with one film keep one file until both are gone', async () => {
  const server = createServer();
  const queue = new DownloadQueue(server.files, store);
  const tasks = [];
  for (const id of ['a', 'b']) {
    const task = await queue.createUrlDownloadTask(['https://films/one'], 'one', id);
    tasks.push(task);
    queue.resumeDownloadTask(task);
  }
  await settle();
  server.current().arrive(SIZE);
  await settle();
  expect(tasks.map(({state, progress}) => [state, progress])).toEqual([
    ['completed', 1],
    ['completed', 1],
  ]);
  queue.cancelDownloadTask(tasks[0]!);
  await settle();
  expect(await queue.findFile('one')).toBe('file:///one');
  queue.cancelDownloadTask(tasks[1]!);
  await settle();
  expect(await queue.findFile('one')).toBeUndefined();
});
