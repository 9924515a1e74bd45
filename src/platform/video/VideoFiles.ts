import {RecentFiles} from './RecentFiles';
import {type VideoSource} from './VideoPlayer';

const CACHE_NAME = 'videos';
const address = (key: string) => `/${CACHE_NAME}/${key}`;

/**
 * Whole video files in the browser's cache storage. The blobs are handles of stored files: they take no
 * memory, and a player can open one without waiting.
 */
export class VideoFiles {
  private readonly files: RecentFiles<Blob>;

  private constructor(
    private readonly cache: Cache,
    maxSize: number,
  ) {
    this.files = new RecentFiles(maxSize);
  }

  static async open(maxSize: number) {
    const cache = await caches.open(CACHE_NAME);
    const files = new VideoFiles(cache, maxSize);
    const keys = (await cache.keys()).map(({url}) => url.slice(url.lastIndexOf('/') + 1));
    await Promise.all(keys.map(key => files.admit(key)));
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
    await this.cache.put(
      address(cacheKey),
      new Response(response.body.pipeThrough(inTurn, {signal}), {headers}),
    );
    await this.admit(cacheKey);
  }

  async delete(key: string) {
    this.files.delete(key);
    await this.cache.delete(address(key));
  }

  private async admit(key: string) {
    const response = await this.cache.match(address(key));
    if (!response) return;
    for (const removed of this.files.add(key, await response.blob())) await this.delete(removed);
  }
}
