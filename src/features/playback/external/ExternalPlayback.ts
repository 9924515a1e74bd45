import i18next from 'i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {dispatch, getState} from '#/core/store/appStore';
import {clock, type CancelTimer} from '#/platform/clock/clock';
import {notifications} from '#/platform/notifications/notifications';
import {type Unsubscribe} from '#/platform/signal';
import {selectorPlaybackSpeed} from '#/state/playback/playerSelectors';
import {
  setIsExternalPlaybackLoading,
  setIsExternalPlaybackOwning,
  setIsExternalPlaybackPaused,
} from '#/state/playback/playerSlice';

import {type TogglePlace} from '../controls/PlayerControls';
import {type EpisodePlayer} from '../engine/EpisodePlayer';
import {playerInView} from '../engine/playerInView';
import {type SlotSource, VideoSlot} from '../engine/VideoSlot';
import {describeEpisode} from '../events/describeEpisode';
import {selectIsAgePending} from '../holds/ageHolds';
import {externalPlaybackHold} from '../holds/externalPlaybackHold';
import {canCastEpisode} from '../rules/canCastEpisode';
import {selectSourceSettings} from '../source/SourceSettings';
import {resolveExternalSource} from './resolveExternalSource';
import {watchExternalRoute} from './watchExternalRoute';

const EXTERNAL_LOAD_TIMEOUT_MS = 20_000;
const EXTERNAL_GIVE_UP_FAILURES = 2;

/**
 * Plays the episode in view on a television while there is one. The device's own player rests meanwhile, is told the
 * place, and goes on from there when the television goes.
 */
class ExternalPlayback {
  /** What the television shows. */
  readonly slot: VideoSlot = new VideoSlot(
    {
      onFrame: () => this.confirm(),
      onTime: position => this.player?.followElsewhere({position, duration: this.slot.duration}),
      onStopped: () => this.setPaused(true),
      onResumeAsked: () => this.setPaused(false),
      onBuffering() {},
      onEnd: () => this.end(),
      onError: () => this.fail(),
    },
    0,
  );
  private stopWatching?: Unsubscribe;
  private hasRoute = false;
  /** Whose episode is on the television. */
  private player?: EpisodePlayer;
  private source?: SlotSource;
  private isPaused = false;
  /** The television waits for an episode that is still being read. */
  private isWaiting = false;
  private hasPlayed = false;
  private failures = 0;
  /** The television can't play it. */
  private abandoned?: EpisodePlayer;
  private cancelLoading?: CancelTimer;

  /** With the first player that opens. */
  start() {
    if (this.stopWatching) return;
    playerInView.subscribe(this.follow);
    this.stopWatching = watchExternalRoute(hasRoute => {
      this.hasRoute = hasRoute;
      this.abandoned = undefined;
      this.follow();
    });
  }

  readonly togglePaused = (place: TogglePlace) => {
    const {player, isPaused} = this;
    if (!player?.place || this.cancelLoading) return;
    if (!isPaused) player.handleHistory();
    const {series, route, playlist} = player.cell;
    playlist.journal.onToggle?.({series, route, video: player.place.episode}, isPaused, place);
    this.setPaused(!isPaused);
  };

  readonly setPaused = (isPaused: boolean) => {
    this.isPaused = isPaused;
    dispatch(setIsExternalPlaybackPaused(isPaused));
    if (isPaused) return this.slot.pause();
    if (!this.player?.isUnderway) this.seek(0);
    this.slot.play();
  };

  readonly seek = (position: number) => {
    const {player, slot} = this;
    if (!player || this.cancelLoading) return;
    slot.seek(position);
    player.seek(position);
    player.followElsewhere({position, duration: slot.duration});
  };

  private readonly follow = () => {
    if (!this.hasRoute && !this.player) return;
    const player = playerInView.get();
    if (!player || !this.canTake(player)) return this.giveBack();
    const {place} = player;
    if (!place) return this.wait(true);
    const source = resolveExternalSource(place.episode, selectSourceSettings(getState()));
    if (!source) return this.abandon(player);
    if (player !== this.player) return this.begin(player, source, place.position);
    this.wait(false);
    // The player's other format or language goes on from the same place.
    if (source.url !== this.source?.url && !this.cancelLoading) this.load(source, place.position);
  };

  private canTake(player: EpisodePlayer) {
    const {playlist, series} = player.cell;
    // Other lists play on the device alone.
    const isYielding = playlist.holds.includes(externalPlaybackHold);
    const canPlay = this.hasRoute && player !== this.abandoned && isYielding;
    return canCastEpisode({canPlay, isAgePending: selectIsAgePending(getState(), series)});
  }

  private begin(player: EpisodePlayer, source: SlotSource, position: number) {
    const former = this.player;
    this.player = player;
    this.source = source;
    this.isPaused = !former && player.isPausedByViewer;
    this.isWaiting = false;
    this.hasPlayed = false;
    this.failures = 0;
    if (former) returnPlace(former);
    // First of all the device falls silent.
    dispatch(setIsExternalPlaybackOwning(true));
    dispatch(setIsExternalPlaybackPaused(this.isPaused));
    this.load(source, position);
  }

  private load(source: SlotSource, position: number) {
    const {slot} = this;
    this.source = source;
    this.setLoading(clock.after(EXTERNAL_LOAD_TIMEOUT_MS, () => this.fail()));
    slot.setSpeed(selectorPlaybackSpeed(getState()));
    slot.load({...source, needsNetwork: true}, position);
    if (this.isPaused) slot.pause();
    else slot.play();
  }

  private setLoading(cancel?: CancelTimer) {
    this.cancelLoading?.();
    this.cancelLoading = cancel;
    dispatch(setIsExternalPlaybackLoading(Boolean(cancel)));
  }

  private confirm() {
    this.setLoading();
    this.failures = 0;
    if (!this.hasPlayed) this.log('airplay_started');
    this.hasPlayed = true;
  }

  private wait(isWaiting: boolean) {
    if (!this.player || isWaiting === this.isWaiting) return;
    this.isWaiting = isWaiting;
    if (isWaiting) this.slot.pause();
    else if (!this.isPaused) this.slot.play();
  }

  private end() {
    this.isPaused = true;
    dispatch(setIsExternalPlaybackPaused(true));
    const mustWait = this.player?.finish();
    if (mustWait)
      void notifications.show(
        i18next.t('airplayCastPausedNotificationTitle'),
        i18next.t('airplayCastPausedNotificationBody'),
      );
  }

  private fail() {
    const {player, source} = this;
    if (!player || !source) return;
    this.failures += 1;
    if (this.failures === EXTERNAL_GIVE_UP_FAILURES) return this.abandon(player);
    this.hasPlayed = false;
    this.slot.release(0);
    this.load(source, player.place?.position ?? 0);
  }

  private abandon(player: EpisodePlayer) {
    this.abandoned = player;
    this.giveBack();
  }

  private giveBack() {
    const {player, isPaused} = this;
    if (!player) return;
    this.log(this.hasPlayed ? 'airplay_stopped' : 'airplay_failed');
    this.player = undefined;
    this.source = undefined;
    this.slot.release(0);
    this.setLoading();
    if (returnPlace(player)) player.setPaused(isPaused);
    dispatch(setIsExternalPlaybackOwning(false));
  }

  private log(event: 'airplay_started' | 'airplay_stopped' | 'airplay_failed') {
    const {cell, place} = this.player ?? {};
    if (!cell || !place) return;
    AnalyticsModule.getInstance().logEvent(event, {
      ...describeEpisode(cell.series, place.episode),
      position_sec: String(Math.round(place.position)),
    });
  }
}

/** The device's player moves to where the television was. One that has ended stays at its end. */
function returnPlace(player: EpisodePlayer) {
  if (!player.place || !player.isUnderway) return false;
  player.seek(player.place.position);
  return true;
}

export const externalPlayback = new ExternalPlayback();
