import {clock, type CancelTimer} from '../clock/clock';
import {files} from '../files/files';
import {sendHttpRequest} from '../http/httpClient';
import {findPackagedFile} from './findPackagedFile';
import {parseWebVtt, type Cue} from './parseWebVtt';

/** `rate` is 0 while the picture stands still. */
type Playhead = {position: number; rate: number};

// Players tell a position that lags a little: without a least wait a cue's edge would be asked for in a loop.
const LEAST_WAIT_MS = 20;

const LONGEST_REQUEST_MS = 15_000;
/** An episode without its subtitles may be lost on the viewer. */
const TRIES_AGAIN_AFTER_MS = [1_000, 3_000, 10_000, 30_000, 30_000];

/** Follows the playhead through the chosen subtitle file and tells each change of the text to draw. */
export class Subtitles {
  private url: string | null = null;
  private cues: Cue[] = [];
  private text = '';
  private cancelTimer?: CancelTimer;

  constructor(
    private readonly playhead: () => Playhead,
    private readonly onText: (text: string) => void,
  ) {}

  /** null: none show. */
  choose(url: string | null) {
    if (url === this.url) return;
    this.url = url;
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
  }

  private async load(url: string, [wait, ...waits] = TRIES_AGAIN_AFTER_MS) {
    const cues = await fetchCues(url);
    if (url !== this.url) return;
    if (cues) {
      this.cues = cues;
      this.follow();
    } else if (wait === undefined) this.url = null;
    else clock.after(wait, () => url === this.url && void this.load(url, waits));
  }
}

async function fetchCues(address: string) {
  try {
    const url = await findPackagedFile(address);
    if (url.startsWith('file:')) return parseWebVtt(await files.read(url));
    const response = await sendHttpRequest({url, timeoutMs: LONGEST_REQUEST_MS});
    return response.ok ? parseWebVtt(await response.text()) : undefined;
  } catch {
    return undefined;
  }
}
