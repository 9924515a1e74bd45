import {clock, type CancelTimer} from '#/platform/clock/clock';

import {VideoSlot} from '../engine/VideoSlot';

/** How long the last frame stays, for a cover to fade in over it. */
export const CLOSING_MS = 200;
/** Lets the former clip's player go first, and spares who swipes on a player. */
const OPENING_DELAY_MS = 250;
const GIVES_UP_AFTER_MS = 6_000;

/** Times are in seconds of the file. Without an end the clip runs as long as that. */
export type Clip = {
  url: string;
  startTime?: number;
  endTime?: number;
  /** Where the viewer left it: only the first round begins there. */
  resumeTime?: number;
  needsNetwork?: boolean;
};

export type ClipOptions = {
  /** Begins anew at its end. */
  isLooping?: boolean;
  /** What stands in for the picture is seen for so long at least. */
  coverShowsMs?: number;
};

export type ClipEvents = {
  /** The clip has moved. */
  onTime(seconds: number, end: number): void;
  onBuffering(isBuffering: boolean): void;
  onEnd(): void;
  /** The clip won't play. */
  onFailed(error: unknown): void;
};

type Run = {clip: Clip; options: ClipOptions; events: ClipEvents; hasMoved: boolean; timers: CancelTimer[]};

/** Plays clips that ask nothing of the viewer, one at a time. */
export class ClipPlayer {
  /** For `VideoPicture`. */
  readonly slot = new VideoSlot(
    {
      onFrame() {},
      onTime: position => this.follow(position),
      onStopped: () => this.playSilently(),
      onBuffering: isBuffering => {
        // Before the clip starts there is the cover to look at.
        if (this.run?.hasMoved) this.run.events.onBuffering(isBuffering);
      },
      onEnd: () => this.end(),
      onError: ({message}) => this.fail(Object.assign(new Error(message), {name: 'BytePlayerError'})),
    },
    OPENING_DELAY_MS,
  );
  /** Nothing once it has ended or failed. */
  private run?: Run;

  start(clip: Clip, options: ClipOptions, events: ClipEvents) {
    const {url, needsNetwork, startTime = 0, endTime, resumeTime = startTime} = clip;
    this.slot.load({url, needsNetwork, startPosition: startTime, cropEnd: endTime}, resumeTime - startTime);
    const startsAfter = OPENING_DELAY_MS + (options.coverShowsMs ?? 0);
    const timers = [
      clock.after(startsAfter, () => this.slot.play()),
      clock.after(startsAfter + GIVES_UP_AFTER_MS, () => {
        if (!this.run?.hasMoved) this.fail(new Error('The clip does not start'));
      }),
    ];
    this.run = {clip, options, events, hasMoved: false, timers};
  }

  /** After this nothing is heard of the clip. */
  stop() {
    this.forget();
    // The next one has its cover to show first.
    this.slot.pause();
    this.slot.release(CLOSING_MS);
  }

  setMuted(isMuted: boolean) {
    this.slot.setMuted(isMuted);
  }

  private follow(position: number) {
    const {run, slot} = this;
    if (!run) return;
    const {startTime = 0, resumeTime = startTime} = run.clip;
    // A player tells its start position before it plays.
    if (!run.hasMoved && startTime + position <= resumeTime) return;
    run.hasMoved = true;
    run.events.onTime(startTime + position, startTime + slot.duration);
  }

  /** A browser lets no sound start before the viewer's first touch, and another app's sound goes first. */
  private playSilently() {
    this.slot.setMuted(true);
    this.slot.play();
  }

  private end() {
    if (this.run?.options.isLooping) {
      this.slot.seek(0);
      return this.slot.play();
    }
    this.slot.pause();
    this.forget()?.events.onEnd();
  }

  private fail(error: unknown) {
    const {run} = this;
    // What comes late would be heard beneath the cover.
    this.stop();
    run?.events.onFailed(error);
  }

  private forget() {
    const {run} = this;
    this.run = undefined;
    for (const cancel of run?.timers ?? []) cancel();
    return run;
  }
}
