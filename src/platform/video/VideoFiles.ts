import {isWebPage} from '../http/isWebPage';
import {answerOf, createIndexedStore, isStorageFull, whenStored} from '../indexedDb';
import {RecentFiles} from './RecentFiles';
import {type VideoSource} from './VideoPlayer';

const openStore = createIndexedStore('videos', 'files');

/**
 * Whole video files in the browser. The blobs are handles of stored files: they take no memory, and a player can open
 * one without waiting. Cache storage isn't for them: it hangs until the browser is started anew when a page was closed
 * while it wrote, which a page that preloads nearly always does.
 */
export class VideoFiles {
  private constructor(private readonly files: RecentFiles<File>) {}

  static async open(maxSize: number) {
    const files = new VideoFiles(new RecentFiles(maxSize));
    const store = await openStore('readonly');
    const [keys, stored] = await Promise.all([
      answerOf(store.getAllKeys()),
      answerOf<File[]>(store.getAll()),
    ]);
    const byAge = stored
      .map((file, index) => ({key: String(keys[index]), file}))
      .sort((one, other) => one.file.lastModified - other.file.lastModified);
    await files.delete(...byAge.flatMap(({key, file}) => files.files.add(key, file)));
    return files;
  }

  get = (key: string) => this.files.get(key);

  /** `turn` is waited for before each piece is taken from the network. */
  async download({url, cacheKey}: VideoSource, signal: AbortSignal, turn: () => Promise<void>) {
    if (this.files.has(cacheKey)) return;
    await turn();
    const response = await fetch(url, {signal, priority: 'low'});
    if (response.status !== 200 || !response.body || isWebPage(response)) return;
    const inTurn = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
      async transform(chunk, controller) {
        await turn();
        controller.enqueue(chunk);
      },
    });
    const content = await new Response(response.body.pipeThrough(inTurn, {signal})).blob();
    const type = response.headers.get('Content-Type') ?? 'video/mp4';
    await this.keep(cacheKey, new File([content], '', {type}));
  }

  async delete(...keys: string[]) {
    if (keys.length === 0) return;
    for (const key of keys) this.files.delete(key);
    const store = await openStore('readwrite');
    for (const key of keys) store.delete(key);
    await whenStored(store);
  }

  private async keep(key: string, file: File) {
    const store = await openStore('readwrite');
    store.put(file, key);
    try {
      await whenStored(store);
    } catch (error) {
      // The browser has less room than this may take: the next film finds some.
      if (isStorageFull(error)) await this.delete(...this.files.makeRoom(file.size));
      throw error;
    }
    const stored = await answerOf<File | undefined>((await openStore('readonly')).get(key));
    if (stored) await this.delete(...this.files.add(key, stored));
  }
}
