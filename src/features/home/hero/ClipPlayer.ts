import {ErrorIds} from '#/core/constants/ErrorIds';
import {initPlayerWithRetry} from '#/features/playback/engine/initPlayerWithRetry';
import {createVideoSource} from '#/features/playback/source/createVideoSource';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {
  DisplayMode,
  LoadState,
  PlaybackState,
  type PlayerListener,
  type VideoEngine,
  type VideoPlayer,
} from '#/platform/video/VideoEngine';

/** The cover fades back in over the last frame before the player goes. */
export const CLOSING_MS = 200;
/** Lets the former clip's player go first, and spares who swipes on a player. */
const CREATION_DELAY_MS = 250;
/** The cover has its moment before the clip starts. */
const COVER_SHOWS_MS = 2_000;
const GIVES_UP_AFTER_MS = 6_000;
const BUFFERING_SHOWS_AFTER_MS = 2_000;
const HLS_STUCK_OPTIMIZE_OPTION = 46494;

/** Times are in seconds. */
export type Clip = {url: string; startTime: number; endTime?: number};

type Events = {
  /** The clip has moved. */
  onTime(seconds: number, end: number): void;
  onBuffering(isBuffering: boolean): void;
  onEnd(): void;
  /** The clip won't play. */
  onFailed(): void;
};

/** Plays one clip once. After `close` nothing is heard of it. */
export class ClipPlayer {
  private player?: VideoPlayer;
  private isOver = false;
  private hasMoved = false;
  private cancelBuffering?: CancelTimer;
  private readonly timers: CancelTimer[] = [];

  constructor(
    private readonly engine: VideoEngine,
    private readonly viewId: string,
    private readonly clip: Clip,
    private isMuted: boolean,
    private readonly events: Events,
  ) {
    this.timers.push(clock.after(CREATION_DELAY_MS, () => void this.open()));
  }

  setMuted(isMuted: boolean) {
    this.isMuted = isMuted;
    this.player?.setMuted(isMuted);
  }

  close() {
    this.isOver = true;
    this.cancelBuffering?.();
    for (const cancel of this.timers) cancel();
    const {player} = this;
    if (!player) return;
    player.pause();
    clock.after(CLOSING_MS, () => player.close());
  }

  private async open() {
    try {
      const player = await initPlayerWithRetry(this.engine, this.viewId, () => !this.isOver);
      if (this.isOver) return player?.close();
      if (player) this.setUp(player);
    } catch (error) {
      this.fail(error);
    }
  }

  private setUp(player: VideoPlayer) {
    this.player = player;
    player.setVideoSource(createVideoSource(this.engine, this.clip.url, ''));
    player.setAndroidIntOption(HLS_STUCK_OPTIMIZE_OPTION, 1);
    player.setDisplayMode(DisplayMode.Cover);
    player.setMuted(this.isMuted);
    player.setListener(this.listenTo(player));
    player.setStartTime(this.clip.startTime);
    this.timers.push(
      clock.after(COVER_SHOWS_MS, () => {
        this.engine.setActiveAudioSession(true);
        player.play();
      }),
      clock.after(COVER_SHOWS_MS + GIVES_UP_AFTER_MS, () => {
        if (!this.hasMoved) this.fail(new Error('The clip does not start'));
      }),
    );
  }

  private listenTo = (player: VideoPlayer): PlayerListener => ({
    onCurrentPlaybackTimeUpdate: seconds => this.follow(seconds, player),
    onDidFinish: () => this.end(player),
    onLoadStateChanged: (_, state) => this.followStall(state === LoadState.Stalled),
    onPlaybackStateChanged(_, state) {
      // Without a touch before it, a browser plays only what is silent.
      if (state !== PlaybackState.Refused) return;
      player.setMuted(true);
      player.play();
    },
    onError: message => this.fail(Object.assign(new Error(message), {name: 'BytePlayerError'})),
  });

  private follow(seconds: number, player: VideoPlayer) {
    // A player tells its start position before it plays.
    if (this.isOver || seconds <= this.clip.startTime) return;
    this.hasMoved = true;
    const end = this.clip.endTime ?? player.getDuration();
    this.events.onTime(seconds, end);
    if (end > 0 && seconds >= end) this.end(player);
  }

  /** A player tells its time once more when it stops. */
  private end(player: VideoPlayer) {
    if (this.isOver) return;
    this.isOver = true;
    player.stop();
    this.events.onEnd();
  }

  private followStall(isStalled: boolean) {
    this.cancelBuffering?.();
    // Before the clip starts there is the cover to look at.
    if (this.isOver || !this.hasMoved) return;
    if (isStalled)
      this.cancelBuffering = clock.after(BUFFERING_SHOWS_AFTER_MS, () => this.events.onBuffering(true));
    else this.events.onBuffering(false);
  }

  private fail(error: unknown) {
    if (this.isOver) return;
    crashReporter.recordError(error, ErrorIds.homeCarouselPlayerFailed);
    this.isOver = true;
    this.events.onFailed();
  }
}
