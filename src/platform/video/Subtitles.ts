import {clock, type CancelTimer} from '../clock/clock';
import {parseWebVtt, type Cue} from './parseWebVtt';
import {readSubtitleFile} from './readSubtitleFile';

/** `rate` is 0 while the picture stands still. */
type Playhead = {position: number; rate: number};

// Players tell a position that lags a little: without a least wait a cue's edge would be asked for in a loop.
const LEAST_WAIT_MS = 20;

/** An episode without its subtitles may be lost on the viewer. */
const TRIES_AGAIN_AFTER_MS = [1_000, 3_000, 10_000, 30_000, 30_000];

/** Follows the playhead through the chosen subtitle file and tells each change of the text to draw. */
export class Subtitles {
  private url: string | null = null;
  private cues: Cue[] = [];
  private text = '';
  private cancelTimer?: CancelTimer;
  private cancelRetry?: CancelTimer;

  constructor(
    private readonly playhead: () => Playhead,
    private readonly onText: (text: string) => void,
  ) {}

  /** null: none show. */
  choose(url: string | null) {
    if (url === this.url) return;
    this.url = url;
    this.cancelRetry?.();
    this.cues = [];
    this.follow();
    if (url !== null) void this.load(url);
  }

  /** To be called whenever the playhead started, stopped, jumped or changed its speed. */
  follow() {
    this.cancelTimer?.();
    if (this.cues.length === 0 && !this.text) return;
    const {position, rate} = this.playhead();
    const text = this.cues
      .filter(cue => cue.start <= position && position < cue.end)
      .map(cue => cue.text)
      .join('\n');
    if (text !== this.text) this.onText((this.text = text));
    const edges = this.cues.flatMap(cue => [cue.start, cue.end]).filter(edge => edge > position);
    if (rate > 0 && edges.length > 0) {
      const wait = ((Math.min(...edges) - position) * 1000) / rate;
      this.cancelTimer = clock.after(Math.max(LEAST_WAIT_MS, wait), () => this.follow());
    }
  }

  close() {
    this.url = null;
    this.cues = [];
    this.cancelTimer?.();
    this.cancelRetry?.();
  }

  private async load(url: string, [wait, ...waits] = TRIES_AGAIN_AFTER_MS) {
    const file = await readSubtitleFile(url).catch(() => undefined);
    if (url !== this.url) return;
    if (file !== undefined) {
      this.cues = parseWebVtt(file);
      this.follow();
    } else if (wait !== undefined) this.cancelRetry = clock.after(wait, () => void this.load(url, waits));
  }
}
