import {type VideoSource} from './VideoPlayer';

type Preload = (source: VideoSource, signal: AbortSignal) => Promise<void>;

/** Preloads a list, one source after the other; a new list replaces the former one. */
export class Preloader {
  private waiting: VideoSource[] = [];
  private running?: {source: VideoSource; controller: AbortController};

  constructor(private readonly preload: Preload) {}

  replace(sources: VideoSource[]) {
    const current = this.running?.source.cacheKey;
    this.waiting = sources.filter(({cacheKey}) => cacheKey !== current);
    if (this.waiting.length === sources.length) this.running?.controller.abort();
    void this.next();
  }

  /** For a source that a player loads itself. */
  drop(cacheKey: string) {
    this.waiting = this.waiting.filter(source => source.cacheKey !== cacheKey);
    if (this.running?.source.cacheKey === cacheKey) this.running.controller.abort();
  }

  private async next() {
    const source = this.running ? undefined : this.waiting.shift();
    if (!source) return;
    const controller = new AbortController();
    this.running = {source, controller};
    // A source that can't be preloaded is the player's to report.
    await this.preload(source, controller.signal).catch(() => undefined);
    this.running = undefined;
    void this.next();
  }
}
