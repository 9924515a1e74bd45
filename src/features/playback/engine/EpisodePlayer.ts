import {saveEpisodeProgress} from '#/features/library/history/saveEpisodeProgress';
import {appState, type AppStateValue} from '#/platform/appState/appState';
import {PlaybackState} from '#/platform/video/VideoEngine';
import {setEpisodeFinishedTrackData} from '#/state/catalogue/seriesSlice';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorActiveIndex, selectorPlaybackSpeed} from '#/state/playback/playerSelectors';
import {clearByteCdnPenalty} from '#/state/playback/playerSlice';

import {type VideoEnd} from '../controls/EpisodeCell';
import {type PlayerCommands, type TogglePlace} from '../controls/PlayerControls';
import {
  describeEpisodeExit,
  logBackgroundPause,
  logEpisodeFinish,
  logEpisodeStart,
  logForegroundStart,
  logToggle,
} from '../events/episodeEvents';
import {type PlayedEpisode} from '../events/PlayedEpisode';
import {reportEpisodeMilestone} from '../events/reportEpisodeMilestone';
import {type PlaybackHold} from '../holds/PlaybackHold';
import {findPlaybackHold} from '../holds/playbackHolds';
import {logLoadErrorAction} from '../load/loadAnalytics';
import {forgetLastPlace, noteLastPlace} from '../place/lastPlace';
import {shouldDeferAdvance} from '../rules/shouldDeferAdvance';
import {setActivePlayerSaveHistory} from './activePlayerHistory';
import {ControlsStore} from './ControlsStore';
import {getLoadContext} from './createRecoveryHost';
import {type EpisodeFacts} from './EpisodeFacts';
import {EpisodeLoader, type PlayerServices} from './EpisodeLoader';
import {LoadingRank, loadingOrder} from './loadingOrder';
import {endFirstPlaybackCheck, reportFirstFrame} from './reportFirstFrame';

const RANKS: Partial<Record<number, LoadingRank>> = {
  [0]: LoadingRank.InView,
  [1]: LoadingRank.Next,
  [-1]: LoadingRank.Previous,
};

/** In seconds. */
const HISTORY_STARTS_AT = 3;

/**
 * Plays one episode while it is in view, and only while nothing holds it. It follows the store, the app and its
 * cell by itself: nobody tells it to play.
 */
export class EpisodePlayer implements PlayerCommands {
  readonly controls = new ControlsStore();
  readonly loader: EpisodeLoader;
  private hold?: PlaybackHold;
  private readonly askedHolds = new Set<PlaybackHold>();
  private isPausedByViewer = false;
  private hasReportedStart = false;
  private isPausedByBackground = false;
  /** Its advance waits for the app to come back. */
  private heldEnd?: VideoEnd;

  constructor(
    private readonly services: PlayerServices,
    facts: EpisodeFacts,
  ) {
    this.loader = new EpisodeLoader(services, facts, this.controls, {
      onFrame: () => reportFirstFrame(services.store),
      onPlaybackState: state => this.followEngine(state),
      onSecond: second => this.notePlace(second),
      onEnd: () => this.finish(),
      onGivenUp: () => this.follow(),
    });
  }

  /** Returns what ends it. */
  start() {
    const unsubscribes = [
      this.services.store.subscribe(this.follow),
      loadingOrder.subscribe(this.follow),
      appState.subscribe(this.followApp),
    ];
    this.follow();
    return () => {
      for (const unsubscribe of unsubscribes) unsubscribe();
      this.keepPlace();
      this.moveTo(undefined);
      this.loader.follow();
    };
  }

  setFacts(facts: EpisodeFacts) {
    this.loader.facts = facts;
    this.follow();
  }

  readonly setViewLoaded = () => {
    this.loader.setViewLoaded();
    this.follow();
  };

  readonly setPaused = (paused: boolean) => {
    const {hold} = this;
    this.isPausedByViewer = paused;
    if (!paused) {
      this.controls.set({isTapNeeded: false});
      if (this.loader.isFinished) this.loader.seek(0);
    }
    this.follow();
    if (!paused && hold && hold === this.hold) this.ask(hold);
  };

  readonly togglePaused = (place: TogglePlace) => {
    if (!this.loader.episode || this.controls.get().loadError) return;
    const isStart = this.controls.get().paused;
    if (!isStart) this.handleHistory();
    if (!this.hold) logToggle(this.played, isStart, place);
    this.setPaused(!isStart);
  };

  readonly setShowControls = (showControls: boolean) => this.controls.set({showControls});

  readonly singleTap = () => {
    const {isTapNeeded, showControls} = this.controls.get();
    if (isTapNeeded) this.setPaused(false);
    else this.setShowControls(!showControls);
  };

  readonly doubleTap = () => {
    if (this.controls.get().loadError) return this.retryFromLoadError('double_tap');
    this.togglePaused('Double_Tap');
    this.setShowControls(this.controls.get().paused);
  };

  readonly seek = (position: number) => {
    this.loader.seek(position);
    this.follow();
  };

  readonly holdSpeed = (speed?: number) =>
    this.loader.slot.setSpeed(speed ?? selectorPlaybackSpeed(this.services.store.getState()));

  readonly retryFromLoadError = (action: string) => {
    const {loader, services} = this;
    this.reportLoadErrorAction(action);
    services.store.dispatch(clearByteCdnPenalty(loader.facts.series.videoId));
    loader.override = null;
    loader.recovery.startAgain();
    this.follow();
  };

  readonly reportLoadErrorAction = (action: string) => {
    const error = this.loader.recovery.shownError;
    if (error) logLoadErrorAction(action, error, getLoadContext(this.loader));
  };

  /** Before the player has told a position, what was saved last still holds. */
  readonly handleHistory = () => {
    if (this.loader.hasStarted) this.saveProgress();
  };

  private get played(): PlayedEpisode {
    const {series, route} = this.loader.facts;
    return {series, route, video: this.loader.episode!};
  }

  private readonly follow = () => {
    const {loader, services} = this;
    const {index, isFocused} = loader.facts;
    const rank = RANKS[index - selectorActiveIndex(services.store.getState())];
    // Behind another screen only the episode in view keeps its player.
    this.moveTo(isFocused || rank === LoadingRank.InView ? rank : undefined);
    loader.follow();
    this.followHolds();
  };

  private moveTo(rank?: LoadingRank) {
    const {loader} = this;
    if (rank === loader.rank) return;
    const wasInView = loader.isInView;
    loader.moveTo(rank);
    if (wasInView) this.leave();
    if (loader.isInView) setActivePlayerSaveHistory(this.handleHistory);
  }

  private leave() {
    this.hold = undefined;
    this.isPausedByViewer = false;
    this.hasReportedStart = false;
    this.heldEnd = undefined;
    this.controls.set({isTapNeeded: false});
    for (const hold of this.askedHolds) if (!hold.isOffer) this.askedHolds.delete(hold);
    if (this.loader.isFinished) this.loader.seek(0);
  }

  private followHolds() {
    const {loader, services} = this;
    const {series, index, isFocused} = loader.facts;
    const canPlay = loader.isInView && loader.episode && isFocused && appState.current() === 'active';
    const hold = canPlay && findPlaybackHold(services.store.getState(), {series, index}, this.askedHolds);
    this.hold = hold || undefined;
    const {isTapNeeded, loadError} = this.controls.get();
    const isResting = this.isPausedByViewer || this.loader.isFinished || isTapNeeded || loadError !== null;
    this.setPlaying(Boolean(canPlay) && !hold && !isResting);
    if (hold && !this.askedHolds.has(hold)) this.ask(hold);
  }

  private setPlaying(isPlaying: boolean) {
    if (isPlaying !== this.controls.get().paused) return;
    this.controls.set({paused: !isPlaying});
    if (!isPlaying) return this.loader.slot.pause();
    this.loader.slot.play();
    if (!this.hasReportedStart) logEpisodeStart(this.played);
    this.hasReportedStart = true;
  }

  private ask(hold: PlaybackHold) {
    const {series, index} = this.loader.facts;
    this.askedHolds.add(hold);
    hold.ask?.({series, index});
    this.follow();
  }

  private readonly followEngine = (state: PlaybackState) => {
    if (!this.loader.isInView) return;
    if (state === PlaybackState.Playing) endFirstPlaybackCheck(this.services.store);
    if (state !== PlaybackState.Refused) return;
    this.controls.set({isTapNeeded: true, showControls: true});
    this.follow();
  };

  private notePlace(second: number) {
    const {series, video} = this.loader.facts;
    const state = this.services.store.getState();
    noteLastPlace(state, series.videoId, video, this.loader.getPosition());
    // Else a series that is new to the viewer would be missing there if the app ended without a word.
    if (second === HISTORY_STARTS_AT && !selectorWatchHistoryById(state, series.videoId)) this.saveProgress();
  }

  private finish() {
    const {loader} = this;
    if (loader.isFinished || !loader.isInView) return;
    loader.isFinished = true;
    forgetLastPlace();
    const {isLast, nextEpisode, onVideoEnd} = loader.facts;
    const {played} = this;
    logEpisodeFinish(played, loader.progress.get().duration);
    const onFirstFinish = () => void reportEpisodeMilestone(played.series, played.video);
    this.saveProgress({finishedNow: true, isLast, onFirstFinish});
    this.controls.set({showPoster: true, subtitle: ''});
    this.follow();

    const end = {isLast, episodeId: played.video.chapterId};
    const isAppActive = appState.current() === 'active';
    if (shouldDeferAdvance({isLast, isNextPlayable: Boolean(nextEpisode), isAppActive})) this.heldEnd = end;
    else onVideoEnd(end);
  }

  private saveProgress(finish?: {finishedNow: true; isLast: boolean; onFirstFinish: () => void}) {
    const {series, video: episode} = this.played;
    const time = this.loader.getPosition();
    void this.services.store.dispatch(saveEpisodeProgress({series, episode, time, ...finish}));
  }

  private readonly followApp = (state: AppStateValue) => {
    if (this.loader.isInView && this.loader.episode) {
      if (state === 'background') return this.goToBackground();
      if (state === 'active') return this.comeBack();
    }
    this.follow();
  };

  private goToBackground() {
    const {loader, services} = this;
    this.isPausedByBackground = !this.controls.get().paused;
    if (loader.hasStarted) {
      const exit = describeEpisodeExit(this.played, loader.progress.get());
      services.store.dispatch(setEpisodeFinishedTrackData(exit));
    }
    this.handleHistory();
    loader.recovery.suspend();
    this.follow();
    if (this.isPausedByBackground) logBackgroundPause(this.played);
  }

  private comeBack() {
    const {loader, services, heldEnd} = this;
    this.heldEnd = undefined;
    services.store.dispatch(setEpisodeFinishedTrackData(null));
    loader.recovery.resume();
    // Much may have changed since the viewer was told: it is tried again without a word.
    if (loader.recovery.shownError) loader.recovery.startAgain();
    this.follow();
    if (this.isPausedByBackground && !this.controls.get().paused) logForegroundStart(this.played);
    this.isPausedByBackground = false;
    if (heldEnd) loader.facts.onVideoEnd(heldEnd);
  }

  /** The same episode may be mounted again at once, in a window of another size. */
  private keepPlace() {
    const {facts, isInView, hasStarted} = this.loader;
    if (!isInView || !hasStarted || !facts.resizeResumeRef) return;
    facts.resizeResumeRef.current = {chapterId: facts.video.chapterId, position: this.loader.getPosition()};
  }
}
