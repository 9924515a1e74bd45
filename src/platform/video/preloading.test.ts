import {clockControls} from '../clock/clock';
import {videoEngine} from './engine.web';
import {Preloader} from './Preloader';
import {RecentFiles} from './RecentFiles';

const source = (key: string) => ({url: `https://videos.example/${key}`, cacheKey: key, vid: ''});
const settle = () => new Promise(resolve => setImmediate(resolve));

test('a new list aborts what it no longer holds and goes on with what it keeps', async () => {
  const steps: string[] = [];
  const finish = new Map<string, () => void>();
  const preloader = new Preloader(({cacheKey}, signal) => {
    steps.push(`start ${cacheKey}`);
    return new Promise((resolve, reject) => {
      finish.set(cacheKey, resolve);
      signal.addEventListener('abort', () => {
        steps.push(`abort ${cacheKey}`);
        reject(new Error('aborted'));
      });
    });
  });

  preloader.replace(['a', 'b', 'c'].map(source));
  preloader.replace(['b', 'a'].map(source));
  finish.get('a')?.();
  await settle();
  expect(steps).toEqual(['start a', 'start b']);

  preloader.replace(['d', 'e'].map(source));
  await settle();
  expect(steps.slice(2)).toEqual(['abort b', 'start d']);

  // A player that loads a source itself takes it out of the list.
  preloader.drop('e');
  preloader.drop('d');
  await settle();
  expect(steps.slice(4)).toEqual(['abort d']);
});

test('the files unused for longest make room, never more than needed', () => {
  const files = new RecentFiles<{size: number}>(100);
  expect(files.add('a', {size: 40})).toEqual([]);
  expect(files.add('b', {size: 40})).toEqual([]);
  files.get('a');
  expect(files.add('c', {size: 30})).toEqual(['b']);
  // The same file again counts once.
  expect(files.add('c', {size: 60})).toEqual([]);
  expect(files.add('too large', {size: 101})).toEqual(['too large']);
  expect(['a', 'b', 'c', 'too large'].filter(files.has)).toEqual(['a', 'c']);
  // The device has less room than hoped for.
  expect(files.makeRoom(30)).toEqual(['a']);
  expect(files.makeRoom(200)).toEqual(['c']);
});

test('a browser that opens its database late holds up the preloads, but no player', async () => {
  const answer = (result: unknown) => {
    const request = {result, onsuccess: () => {}};
    setImmediate(() => request.onsuccess());
    return request;
  };
  const files = {getAllKeys: () => answer([]), getAll: () => answer([])};
  const transaction = {objectStore: () => files, addEventListener: () => undefined};
  const database = {transaction: () => transaction};
  const opening = {result: database, onsuccess: () => {}};
  Object.assign(globalThis, {indexedDB: {open: () => opening}, addEventListener: () => undefined});
  const load = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(null, {status: 404}));

  const started = videoEngine.start(100);
  await clockControls.advance(3_000);
  await started;
  videoEngine.preload(['a', 'b'].map(source));
  await settle();
  expect(load).not.toHaveBeenCalled();

  opening.onsuccess();
  for (let turn = 0; turn < 5; turn++) await settle();
  expect(load.mock.calls.map(([url]) => url)).toEqual(['a', 'b'].map(key => source(key).url));
});
