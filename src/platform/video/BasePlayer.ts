import {clock} from '../clock/clock';
import {Subtitles} from './Subtitles';
import {livePlayers, simulatedDelay, simulatedFailure, withoutDelay} from './videoControls';
import {classifyPlayerError, VideoErrorCode} from './VideoFailure';
import {type StopReason, type VideoEvents, type VideoPlayer, type VideoSource} from './VideoPlayer';

/** What every player does alike: tells each thing once, subtitles, simulated failures. */
export abstract class BasePlayer implements VideoPlayer {
  protected source?: VideoSource;
  /** Of the current source. */
  protected hasFrame = false;
  protected hasFailed = false;
  /** The app wants it to play, whatever the device makes of that. */
  protected isWanted = false;
  protected isMuted = false;
  protected rate = 1;
  private isPlaying = false;
  private isStalled = false;
  private readonly subtitles: Subtitles;

  constructor(private readonly events: VideoEvents) {
    this.subtitles = new Subtitles(
      () => ({position: this.position, rate: this.isMoving ? this.rate : 0}),
      text => events.onSubtitle(text),
    );
    livePlayers.add(this);
  }

  abstract readonly position: number;
  abstract readonly duration: number;

  get url() {
    return this.source?.url ?? '';
  }

  protected get isMoving() {
    return this.isPlaying && !this.isStalled;
  }

  load(source: VideoSource, position: number) {
    this.source = source;
    this.hasFrame = false;
    this.hasFailed = false;
    this.isPlaying = false;
    // Told later, as a film's own failure would be.
    const failSoon = (message: string, code: number) =>
      queueMicrotask(() => this.source === source && this.fail(message, code));
    const open = () => {
      if (this.source !== source || this.hasFailed) return;
      try {
        this.open({...source, url: withoutDelay(source.url)}, position);
        if (this.isWanted) this.startPlaying();
      } catch (error) {
        // A device may have no decoder left.
        failSoon(String(error), VideoErrorCode.Unknown);
      }
    };
    const code = simulatedFailure(source.url);
    const delay = simulatedDelay(source.url);
    if (code !== undefined) failSoon('simulated failure', code);
    else if (delay === 0) open();
    else {
      this.reportStall(true);
      clock.after(delay, open);
    }
  }

  play() {
    this.isWanted = true;
    if (this.source && !this.hasFailed) this.startPlaying();
  }

  pause() {
    this.isWanted = false;
    this.isPlaying = false;
    this.stopPlaying();
    this.subtitles.follow();
  }

  close() {
    this.pause();
    this.source = undefined;
    this.subtitles.close();
    livePlayers.delete(this);
  }

  fail(message: string, code: number) {
    const {source} = this;
    if (!source || this.hasFailed) return;
    this.hasFailed = true;
    this.pause();
    const isNetworkToBlame = ['network', 'offline', 'cdn'].includes(classifyPlayerError(code));
    const told = source.needsNetwork === false && isNetworkToBlame ? VideoErrorCode.Decoder : code;
    this.events.onError({type: classifyPlayerError(told), code: told, message});
  }

  setSubtitles(url: string | null) {
    this.subtitles.choose(url);
  }

  protected reportFrame() {
    // After a failure the frame is still the former source's.
    if (!this.source || this.hasFrame || this.hasFailed) return;
    this.hasFrame = true;
    this.events.onFrame();
  }

  protected reportTime(position: number) {
    // Before its first frame a player tells the place from which it is sent to its start.
    if (!this.hasFrame) return;
    this.subtitles.follow();
    this.events.onTime(position);
  }

  protected reportStall(isStalled: boolean) {
    if (isStalled === this.isStalled) return;
    this.isStalled = isStalled;
    this.subtitles.follow();
    this.events.onStall(isStalled);
  }

  protected reportPlaying() {
    if (this.isPlaying) return;
    this.isPlaying = true;
    this.subtitles.follow();
    this.events.onPlaying();
  }

  protected reportStop(reason: StopReason) {
    if (!this.isWanted) return;
    this.pause();
    this.events.onStopped(reason);
  }

  protected reportResumeAsked() {
    this.stopPlaying();
    this.events.onResumeAsked();
  }

  protected reportEnd() {
    // A device's player that has nothing to play counts as ended.
    if (!this.hasFrame) return;
    this.isPlaying = false;
    this.events.onEnd();
  }

  protected abstract open(source: VideoSource, position: number): void;
  protected abstract startPlaying(): void;
  protected abstract stopPlaying(): void;
  abstract seek(position: number): void;
  abstract setSpeed(rate: number): void;
  abstract setMuted(isMuted: boolean): void;
}
