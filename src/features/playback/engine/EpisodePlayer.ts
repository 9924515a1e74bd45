/*
 * Decides whether one episode plays, from its distance to the active index, the focus, the app's
 * state, the holds and the viewer's own pause. News from the store, the loading order and the cell
 * arrives in follow, which ranks the episode, moves the loader, looks for holds and publishes the
 * view for the cell to draw. The loader looks after the video and reports back through callbacks,
 * and the playlist's journal is told what happened. Nothing is followed before start is called,
 * and what belongs to one visit is cleared when the episode leaves the view.
 */
import {dispatch, getState, subscribe} from '#/core/store/appStore';
import {appState, type AppStateValue} from '#/platform/appState/appState';
import {type StopReason} from '#/platform/video/VideoPlayer';
import {selectorPlaybackSpeed} from '#/state/playback/playerSelectors';
import {clearByteCdnPenalty} from '#/state/playback/playerSlice';

import {type VideoEnd} from '../controls/EpisodeCell';
import {ObservableRecord} from '../controls/ObservableRecord';
import {type Progress} from '../controls/PlaybackProgress';
import {type PlaybackView, type TogglePlace} from '../controls/PlayerControls';
import {type PlayedEpisode} from '../events/PlayedEpisode';
import {findPlaybackHold} from '../holds/findPlaybackHold';
import {type PlaybackHold} from '../holds/PlaybackHold';
import {shouldDeferAdvance} from '../rules/shouldDeferAdvance';
import {type EpisodeFacts} from './EpisodeFacts';
import {EpisodeLoader} from './EpisodeLoader';
import {LoadingRank, loadingOrder} from './loadingOrder';
import {playerInView} from './playerInView';
import {playlistInFront} from './playlistInFront';

/**
 * Keyed by the distance from the active index. With index 4 active, episode index 5 gives 1 and is
 * next, 3 gives -1 and is previous, and 7 gives 3, which has no rank and so gets no player.
 */
const RANKS: Partial<Record<number, LoadingRank>> = {
  [0]: LoadingRank.InView,
  [1]: LoadingRank.Next,
  [-1]: LoadingRank.Previous,
};

/**
 * Plays one episode while it is in view, and only while nothing holds it. It follows the store, the app and its
 * cell by itself: nobody tells it to play.
 */
export class EpisodePlayer {
  private readonly loader: EpisodeLoader;
  /**
   * Keeps follow from acting on a queued microtask or a late call after the player was stopped.
   */
  private isStarted = false;
  /**
   * What the slot was told last; setPlaying compares with it and passes on changes only.
   */
  private isPlaying = false;
  private hold?: PlaybackHold;
  /**
   * Holds in here aren't asked again by themselves. Leaving the view forgets them except for
   * offers, which stay for as long as this player lives.
   */
  private readonly askedHolds = new Set<PlaybackHold>();
  isPausedByViewer = false;
  /**
   * Set when the video could not start without a touch, after playing silently was ruled out or
   * failed too.
   */
  private isTapNeeded = false;
  private isSilent = false;
  private hasReportedArrival = false;
  private hasReportedStart = false;
  /**
   * Remembers whether the background interrupted a playing episode, so that the return can tell a
   * resumed one from one that was paused before.
   */
  private isPausedByBackground = false;
  /** Its advance waits for the app to come back. */
  private heldEnd?: VideoEnd;
  /** What the cell draws. */
  readonly view: ObservableRecord<PlaybackView>;

  constructor(facts: EpisodeFacts) {
    this.loader = new EpisodeLoader(facts, {
      onChange: () => this.publish(),
      onPicture: () => {
        this.journal.onPicture?.();
        this.followHolds();
      },
      onPlaying: () => this.loader.isInView && this.journal.onPlaying?.(),
      onStopped: reason => this.followStop(reason),
      onResumeAsked: () => this.loader.isInView && this.setPaused(false),
      onSecond: position => this.journal.onSecond?.(this.played, position),
      onEnd: () => this.finish(),
    });
    this.view = new ObservableRecord(this.describeView());
  }

  get slot() {
    return this.loader.slot;
  }

  get progress() {
    return this.loader.progress;
  }

  get cell() {
    return this.loader.facts;
  }

  /** What plays, and from where on; undefined until that is known. */
  get place() {
    // Compares with undefined because 0 is a valid position.
    const {episode, position} = this.loader;
    return episode && position !== undefined ? {episode, position} : undefined;
  }

  /** The viewer hasn't gone back since. */
  get isOver() {
    return this.loader.isFinished;
  }

  /** Some of the episode was played, and some is left. */
  get isUnderway() {
    return this.loader.hasStarted && !this.isOver;
  }

  /** Returns what ends it. */
  start() {
    this.isStarted = true;
    const unsubscribes = [
      subscribe(this.follow),
      loadingOrder.subscribe(this.follow),
      appState.subscribe(this.followApp),
    ];
    // Cells start from the top of their list, and the episode in view comes first.
    if (this.findRank() === LoadingRank.InView) this.follow();
    else queueMicrotask(this.follow);
    return () => {
      // Cleared first, so that nothing arriving during the clean-up starts the episode again.
      // Since follow now does nothing, the rank is taken away and the loader updated directly.
      this.isStarted = false;
      for (const unsubscribe of unsubscribes) unsubscribe();
      playerInView.leave(this);
      this.moveTo(undefined);
      this.loader.follow();
    };
  }

  setFacts(facts: EpisodeFacts) {
    this.loader.facts = facts;
    this.follow();
  }

  readonly setPaused = (paused: boolean) => {
    // Remembers the hold from before. If the same one still stands after follow, it was asked
    // earlier and wouldn't be asked again, so it is asked here and the viewer learns why nothing
    // plays.
    const {hold} = this;
    this.isPausedByViewer = paused;
    if (!paused) {
      // The viewer's wish to play counts as the touch that was missing, so sound is tried again as
      // well.
      this.setTapNeeded(false);
      this.setSilent(false);
      if (this.loader.isFinished) this.loader.seek(0);
    }
    this.follow();
    if (!paused && hold && hold === this.hold) this.ask(hold);
  };

  readonly togglePaused = (place: TogglePlace) => {
    const {paused, loadError} = this.view.get();
    // While an error is shown, only retryFromLoadError gets the episode going again.
    if (!this.loader.episode || loadError) return;
    // Saves the place before the pause takes effect; with a hold in the way the toggle isn't
    // reported, as it won't change what plays.
    if (!paused) this.handleHistory();
    if (!this.hold) this.journal.onToggle?.(this.played, paused, place);
    this.setPaused(!paused);
  };

  readonly seek = (position: number) => {
    this.loader.seek(position);
    this.follow();
  };

  /**
   * Called without a speed, it returns to the one chosen in the store.
   */
  readonly holdSpeed = (speed?: number) =>
    this.loader.slot.setSpeed(speed ?? selectorPlaybackSpeed(getState()));

  readonly retryFromLoadError = (action: string) => {
    this.reportLoadErrorAction(action);
    // Cleared before the loader starts again, so that the new attempt may choose the byte copy.
    dispatch(clearByteCdnPenalty(this.cell.series.videoId));
    this.loader.startAgain();
    this.follow();
  };

  readonly reportLoadErrorAction = (action: string) => this.loader.reportErrorAction(action);

  /** Before the player has told a position, and after the end, what was saved last still holds. */
  readonly handleHistory = () => {
    if (this.isUnderway) this.journal.save?.(this.played, this.loader.getPosition());
  };

  /** Another screen plays the episode: the viewer's place is there. */
  readonly followElsewhere = (progress: Progress) => {
    this.reportStart();
    this.loader.followElsewhere(progress);
  };

  private get journal() {
    return this.cell.playlist.journal;
  }

  /**
   * The assertion checks nothing at run time: without a loaded episode the video is undefined.
   * togglePaused and followApp look for one first.
   */
  private get played(): PlayedEpisode {
    const {series, route} = this.cell;
    return {series, route, video: this.loader.episode!};
  }

  private findRank() {
    const {cell} = this;
    return RANKS[cell.index - cell.playlist.selectActiveIndex(getState(), cell)];
  }

  /**
   * May run as often as it likes, since the steps compare with what was set before. The arrival is
   * reported ahead of the holds, so an episode that is held from the start still counts as
   * reached.
   */
  private readonly follow = () => {
    if (!this.isStarted) return;
    const {loader} = this;
    const {isFocused, playlist} = this.cell;
    const rank = this.findRank();
    if (isFocused) playlistInFront.set(playlist);
    // Behind another screen only the episode in view keeps its player.
    this.moveTo(isFocused || rank === LoadingRank.InView ? rank : undefined);
    // Without focus the loader goes on only while its own playlist is still the one in front;
    // otherwise it rests and leaves the videos to the other list.
    if (isFocused || playlistInFront.is(playlist)) loader.follow();
    else loader.rest();
    this.reportArrival();
    this.followHolds();
    this.publish();
    if (loader.isInView && playlistInFront.is(playlist)) playerInView.follow(this);
  };

  private moveTo(rank?: LoadingRank) {
    const {loader} = this;
    if (rank === loader.rank) return;
    // Read before the loader moves, because leave must run only for an episode that was in view,
    // and after its rank has changed.
    const wasInView = loader.isInView;
    loader.moveTo(rank);
    if (wasInView) this.leave();
  }

  private leave() {
    this.hold = undefined;
    this.isPausedByViewer = false;
    this.setTapNeeded(false);
    this.setSilent(false);
    this.hasReportedArrival = false;
    this.hasReportedStart = false;
    this.heldEnd = undefined;
    for (const hold of this.askedHolds) if (!hold.isOffer) this.askedHolds.delete(hold);
    // In its last second it would lead whoever comes back on again at once.
    if (this.loader.isNearlyOver) this.loader.seek(0);
  }

  private followHolds() {
    const {loader} = this;
    const {series, index, isFocused, playlist} = this.cell;
    // Out of view, out of focus or in the background no hold is looked for, so the current one is
    // dropped and found anew on return.
    const canPlay = loader.isInView && loader.episode && isFocused && appState.current() === 'active';
    const hold = canPlay && findPlaybackHold(playlist.holds, {series, index}, this.askedHolds);
    // Whoever has dealt with it has touched the page: it may be heard now.
    if (canPlay && this.hold && !hold) this.setTapNeeded(false);
    this.hold = hold || undefined;
    const isResting = this.isPausedByViewer || loader.isFinished || this.isTapNeeded;
    this.setPlaying(Boolean(canPlay) && !hold && !isResting);
    // Who sees no picture is in no mood for an offer.
    if (hold && !this.askedHolds.has(hold) && (!hold.isOffer || this.slot.hasFrame)) this.ask(hold);
  }

  private setPlaying(isPlaying: boolean) {
    if (isPlaying === this.isPlaying) return;
    this.isPlaying = isPlaying;
    this.publish();
    if (!isPlaying) return this.loader.slot.pause();
    this.loader.slot.play();
    this.reportStart();
  }

  private reportArrival() {
    const {place} = this;
    if (!place || !this.loader.isInView || this.hasReportedArrival) return;
    this.hasReportedArrival = true;
    this.journal.onArrival?.(this.played, place.position);
  }

  private reportStart() {
    if (!this.hasReportedStart) this.journal.onStart?.(this.played);
    this.hasReportedStart = true;
  }

  private ask(hold: PlaybackHold) {
    const {series, index} = this.cell;
    // Noted before asking: what the question changes in the store can run follow at once, which
    // would otherwise ask a second time. The follow afterwards lets an offer that is done with
    // release the episode.
    this.askedHolds.add(hold);
    hold.ask?.({series, index});
    this.follow();
  }

  /**
   * An interruption becomes a pause like the viewer's own. Any other stop is first answered by
   * playing silently, where the playlist allows it, and if that was already tried, by waiting for
   * a tap.
   */
  private followStop(reason: StopReason) {
    if (!this.loader.isInView) return;
    if (reason === 'interrupted') this.isPausedByViewer = true;
    else if (this.cell.playlist.playsWithoutSound && !this.isSilent) {
      this.setSilent(true);
      // Told to the slot directly, since setPlaying would see no change while isPlaying is still
      // true.
      this.loader.slot.play();
    } else this.setTapNeeded(true);
    this.follow();
  }

  /** Before the tap nobody waits for a picture. */
  private setTapNeeded(isTapNeeded: boolean) {
    if (isTapNeeded === this.isTapNeeded) return;
    this.isTapNeeded = isTapNeeded;
    if (isTapNeeded) this.loader.recovery.suspend();
    else this.loader.resume();
  }

  private setSilent(isSilent: boolean) {
    if (isSilent === this.isSilent) return;
    this.isSilent = isSilent;
    this.loader.slot.setMuted(isSilent);
  }

  /** Tells whether the next episode has to wait until the viewer is back. */
  finish() {
    const {loader, played} = this;
    if (loader.isFinished || !loader.isInView) return false;
    if (this.cell.playlist.isLooping) return this.startOver();
    // Set before follow, which then pauses the episode, and it also makes a second end return
    // early.
    loader.isFinished = true;
    const {isLast, nextEpisode, onVideoEnd} = this.cell;
    const {duration} = loader.progress.get();
    this.journal.onFinish?.(played, {position: loader.getPosition(), duration}, isLast);
    // The last position that was told lies a little before.
    if (duration > 0) loader.progress.set({position: duration});
    this.follow();

    const end = {isLast, episodeId: played.video.chapterId};
    const isAppActive = appState.current() === 'active';
    if (shouldDeferAdvance({isLast, isNextPlayable: Boolean(nextEpisode), isAppActive})) {
      this.heldEnd = end;
      // For the last episode nothing comes next, so no advance has to wait although its end is
      // held back too.
      return !isLast;
    }
    onVideoEnd(end);
    return false;
  }

  private startOver() {
    const {loader, played} = this;
    const {isLast, onVideoEnd} = this.cell;
    const {duration} = loader.progress.get();
    this.journal.onFinish?.(played, {position: loader.getPosition(), duration}, isLast);
    loader.seek(0);
    // The episode isn't marked as finished and isPlaying hasn't changed, so the slot has to be
    // told directly to play the next round.
    loader.slot.play();
    onVideoEnd({isLast, episodeId: played.video.chapterId});
    return false;
  }

  private readonly followApp = (state: AppStateValue) => {
    if (this.loader.isInView && this.loader.episode) {
      if (state === 'background') return this.goToBackground();
      if (state === 'active') return this.comeBack();
    }
    this.follow();
  };

  private goToBackground() {
    const {loader} = this;
    // This and the progress are read before follow, which pauses the episode.
    const wasPlaying = this.isPlaying;
    this.isPausedByBackground = wasPlaying;
    const {duration} = loader.progress.get();
    const progress = this.isUnderway ? {position: loader.getPosition(), duration} : undefined;
    loader.recovery.suspend();
    this.follow();
    this.journal.onBackground?.(this.played, progress, wasPlaying);
  }

  private comeBack() {
    const {loader, heldEnd} = this;
    this.heldEnd = undefined;
    if (!this.isTapNeeded) loader.resume();
    this.follow();
    // True only if it was playing when the background came and plays again now; after the viewer's
    // own pause it is false.
    this.journal.onForeground?.(this.played, this.isPausedByBackground && this.isPlaying);
    this.isPausedByBackground = false;
    // Handed over last, when the player has caught up, because the cell may move on to another
    // episode in response.
    if (heldEnd) this.cell.onVideoEnd(heldEnd);
  }

  private publish() {
    // The loader may report a change while the constructor is still running and there is no view
    // yet.
    this.view?.set(this.describeView());
  }

  private describeView(): PlaybackView {
    const {isFinished, slot, source, subtitle, isBuffering, isSwitching, recovery, isInView} = this.loader;
    // A neighbour's failure stays hidden until its episode is in view. A shown error also makes
    // the view paused, whatever isPlaying says.
    const loadError = isInView ? recovery.shownError : null;
    return {
      paused: !this.isPlaying || loadError !== null,
      isTapNeeded: this.isTapNeeded,
      isSilent: this.isSilent,
      // A picture outlasts a change of its source.
      showPoster: isFinished || !slot.hasPicture,
      hasPicture: slot.hasPicture,
      posterUrl: source?.posterUrl ?? '',
      endPosterUrl: (slot.hasPicture && source?.nextPosterUrl) || '',
      subtitle,
      isBuffering,
      isSwitchingQuality: isSwitching,
      loaderStage: this.isTapNeeded ? 'none' : recovery.stage,
      loadError,
    };
  }
}
