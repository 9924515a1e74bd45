import {createVideoPlayer, type VideoContentFit, type VideoPlayer as NativeVideo} from 'expo-video';

import {clock} from '../clock/clock';
import {BasePlayer} from './BasePlayer';
import {findNativeErrorCode} from './findNativeErrorCode';
import {createPlayerViews} from './playerViews';
import {DisplayMode, LoadState, PlaybackState, type VideoSource} from './VideoEngine';

const TIME_UPDATE_SECONDS = 0.25;
/** A view must have let go of a player before it is released. */
const RELEASE_AFTER_MS = 100;

export type Picture = {player: NativeVideo; fit: VideoContentFit; onFirstFrame(): void};
type ShowPicture = (change: (shown?: Picture) => Picture | undefined) => void;

export const nativeViews = createPlayerViews<ShowPicture>();

/** A player over the device's own one. */
export class NativePlayer extends BasePlayer {
  private readonly show: ShowPicture;
  private readonly player: NativeVideo;

  constructor(viewId: string) {
    const show = nativeViews.find(viewId);
    super();
    this.show = show;
    this.player = createVideoPlayer(null);
    this.player.timeUpdateEventInterval = TIME_UPDATE_SECONDS;
    this.setDisplayMode(DisplayMode.Contain);

    this.player.addListener('sourceLoad', () => this.reportInfo());
    this.player.addListener('timeUpdate', ({currentTime}) => {
      if (this.hasFrame) this.reportTime(currentTime);
    });
    this.player.addListener('playingChange', ({isPlaying}) => {
      if (isPlaying) this.reportPlaybackState(PlaybackState.Playing);
      else if (this.playbackState === PlaybackState.Playing) this.reportPlaybackState(PlaybackState.Paused);
    });
    this.player.addListener('playToEnd', () => this.reportEnd());
    this.player.addListener('statusChange', ({status, error}) => {
      if (status === 'error') {
        const message = error?.message ?? '';
        this.fail(message, findNativeErrorCode(message));
      } else if (status !== 'idle')
        this.reportLoadState(status === 'loading' ? LoadState.Stalled : LoadState.Playable);
    });
  }

  protected load({url}: VideoSource) {
    // The cache goes by address, and so do the keys: preloads and players share what is stored.
    this.player.replace({uri: url, useCaching: true}, true);
  }

  override close() {
    super.close();
    this.player.pause();
    this.player.replace(null, true);
    this.show(shown => (shown?.player === this.player ? undefined : shown));
    clock.after(RELEASE_AFTER_MS, () => this.player.release());
  }

  setStartTime(seconds: number) {
    this.player.currentTime = seconds;
  }

  play() {
    // A player at its end would stay there.
    if (this.player.duration > 0 && this.player.currentTime >= this.player.duration) this.player.replay();
    this.player.play();
  }

  pause() {
    this.player.pause();
  }

  stop() {
    this.player.pause();
    this.reportPlaybackState(PlaybackState.Stopped);
  }

  setPlaybackSpeed(rate: number) {
    this.rate = rate;
    this.player.playbackRate = rate;
  }

  setLooping(looping: boolean) {
    this.player.loop = looping;
  }

  setMuted(muted: boolean) {
    this.player.muted = muted;
  }

  setDisplayMode(mode: DisplayMode) {
    const fit = mode === DisplayMode.Cover ? 'cover' : 'contain';
    this.show(() => ({player: this.player, fit, onFirstFrame: () => this.reportFrame()}));
  }

  setKeepScreenOn(keepOn: boolean) {
    this.player.keepScreenOnWhilePlaying = keepOn;
  }

  getDuration = () => this.player.duration;
  getCurrentPlaybackTime = () => this.player.currentTime;
}
