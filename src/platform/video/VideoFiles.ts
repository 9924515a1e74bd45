import {answerOf, openIndexedDb, whenStored} from '../indexedDb';
import {RecentFiles} from './RecentFiles';
import {type VideoSource} from './VideoPlayer';

const STORE = 'files';

/**
 * Whole video files in the browser. The blobs are handles of stored files: they take no memory, and a player can open
 * one without waiting. Cache storage isn't for them: it hangs until the browser is started anew when a page was closed
 * while it wrote, which a page that preloads nearly always does.
 */
export class VideoFiles {
  private readonly files: RecentFiles<Blob>;

  private constructor(
    private readonly database: IDBDatabase,
    maxSize: number,
  ) {
    this.files = new RecentFiles(maxSize);
  }

  static async open(maxSize: number) {
    const files = new VideoFiles(await openIndexedDb('videos', STORE), maxSize);
    const keys = await answerOf(files.store('readonly').getAllKeys());
    await Promise.all(keys.map(key => files.admit(String(key))));
    return files;
  }

  get = (key: string) => this.files.get(key);

  /** `turn` is waited for before each piece is taken from the network. */
  async download({url, cacheKey}: VideoSource, signal: AbortSignal, turn: () => Promise<void>) {
    if (this.files.has(cacheKey)) return;
    await turn();
    const response = await fetch(url, {signal, priority: 'low'});
    if (response.status !== 200 || !response.body) return;
    const inTurn = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
      async transform(chunk, controller) {
        await turn();
        controller.enqueue(chunk);
      },
    });
    const headers = {'Content-Type': response.headers.get('Content-Type') ?? 'video/mp4'};
    const file = await new Response(response.body.pipeThrough(inTurn, {signal}), {headers}).blob();
    const store = this.store('readwrite');
    store.put(file, cacheKey);
    await whenStored(store);
    await this.admit(cacheKey);
  }

  async delete(key: string) {
    this.files.delete(key);
    await answerOf(this.store('readwrite').delete(key));
  }

  private store(mode: IDBTransactionMode) {
    return this.database.transaction(STORE, mode).objectStore(STORE);
  }

  private async admit(key: string) {
    const file = await answerOf<Blob | undefined>(this.store('readonly').get(key));
    if (!file) return;
    for (const removed of this.files.add(key, file)) await this.delete(removed);
  }
}
