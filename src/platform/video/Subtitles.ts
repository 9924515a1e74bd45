import {clock, type CancelTimer} from '../clock/clock';
import {files} from '../files/files';
import {sendHttpRequest} from '../http/httpClient';
import {findPackagedFile} from './findPackagedFile';
import {parseWebVtt, type Cue} from './parseWebVtt';
import {type SubtitleInfo} from './VideoEngine';

/** `rate` is 0 while the picture stands still. */
type Playhead = {position: number; rate: number};

// Players tell a position that lags a little: without a least wait a cue's edge would be asked for in a loop.
const LEAST_WAIT_MS = 20;

/** Follows the playhead through the chosen subtitle file and tells each change of the text to draw. */
export class Subtitles {
  private onText: (text: string) => void = () => {};
  private list: SubtitleInfo[] = [];
  private chosenId?: number;
  private isEnabled = false;
  private url?: string;
  private cues: Cue[] = [];
  private text = '';
  private cancelTimer?: CancelTimer;

  constructor(private readonly playhead: () => Playhead) {}

  /** A line that is up already is told at once. */
  setListener(onText: (text: string) => void) {
    this.onText = onText;
    if (this.text) onText(this.text);
  }

  setList(list: SubtitleInfo[]) {
    this.list = list;
    this.chosenId = undefined;
    void this.load();
  }

  choose(subId: number) {
    this.chosenId = subId;
    void this.load();
  }

  enable(isEnabled: boolean) {
    this.isEnabled = isEnabled;
    void this.load();
  }

  /** To be called whenever the playhead started, stopped, jumped or changed its speed. */
  follow() {
    this.cancelTimer?.();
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
    this.url = undefined;
    this.cues = [];
    this.cancelTimer?.();
  }

  private async load() {
    const info = this.list.find(({sub_id}) => sub_id === this.chosenId) ?? this.list[0];
    const url = this.isEnabled ? info?.url : undefined;
    if (url === this.url) return;
    this.url = url;
    this.cues = [];
    this.follow();
    if (!url) return;
    const cues = await fetchCues(url);
    if (url !== this.url) return;
    // After a failure the next choice of the same file tries again.
    if (!cues) this.url = undefined;
    this.cues = cues ?? [];
    this.follow();
  }
}

async function fetchCues(address: string) {
  try {
    const url = await findPackagedFile(address);
    if (url.startsWith('file:')) return parseWebVtt(await files.read(url));
    const response = await sendHttpRequest({url});
    return response.ok ? parseWebVtt(await response.text()) : undefined;
  } catch {
    return undefined;
  }
}
