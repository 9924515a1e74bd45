import {markEpisodeStartTTS} from '#/analytics/spans/marks';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {type EpisodeRecord, isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {clock, type CancelTimer} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {DisplayMode, type PlaybackState, type VideoEngine} from '#/platform/video/VideoEngine';
import {selectorIsBytePlusInitialized} from '#/state/app/appSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorPlaybackSpeed, selectorSubtitlesLang} from '#/state/playback/playerSelectors';

import {PlaybackProgress} from '../controls/PlaybackProgress';
import {getLoadFallbackConfig, isSeriesByteCdnAvoided} from '../load/loadFallbackConfig';
import {type LoadFailure, LoadRecovery} from '../load/LoadRecovery';
import {findStartPosition} from '../rules/findStartPosition';
import {resolveSubtitleLanguage} from '../rules/resolveSubtitleLanguage';
import {
  type ResolvedVideoSource,
  resolveVideoSource,
  type SourceOverride,
} from '../source/resolveVideoSource';
import {selectSourceSettings, type SourceSettings} from '../source/SourceSettings';
import {announceSwitch} from './announceSwitch';
import {type ControlsStore} from './ControlsStore';
import {createRecoveryHost} from './createRecoveryHost';
import {type EpisodeFacts} from './EpisodeFacts';
import {LoadingRank, loadingOrder} from './loadingOrder';
import {VideoSlot} from './VideoSlot';

const SWITCHING_SHOWS_AT_MOST_MS = 1_500;

export type PlayerServices = {
  store: {getState: () => RootState; dispatch: AppDispatch; subscribe: (listener: () => void) => () => void};
  engine: VideoEngine;
  viewId: string;
};

type Events = {
  /** The viewer sees the episode's picture. */
  onFrame(): void;
  onPlaybackState(state: PlaybackState): void;
  /** Of the episode in view. */
  onSecond(second: number): void;
  onEnd(): void;
  /** Only the viewer can start another try. */
  onGivenUp(): void;
};

/** What of the settings a running player was made for. */
type Applied = Pick<SourceSettings, 'quality' | 'audioLang'> & {videoUrl: string; isHorizontal: boolean};

/**
 * Has the episode's picture ready when the viewer comes near it, on the copy and in the quality that the settings
 * ask for, and brings it back after failures. Whether it plays is not decided here.
 */
export class EpisodeLoader {
  readonly progress = new PlaybackProgress();
  /** The player has told a position: before that there is nothing to remember. */
  hasStarted = false;
  isFinished = false;
  facts: EpisodeFacts;
  /** Undefined: the viewer is elsewhere. */
  rank?: LoadingRank;
  source?: ResolvedVideoSource;
  /** Set by a failure of the vendor's copy. */
  override: SourceOverride | null = null;
  readonly slot: VideoSlot;
  readonly recovery: LoadRecovery;

  private applied?: Applied;
  private isPlaced = false;
  private isViewLoaded = false;
  /** Before the viewer came. */
  private earlyFailure?: LoadFailure;
  private speed = 1;
  private subtitleLanguage: string | null = null;
  private cancelSwitching?: CancelTimer;

  constructor(
    readonly services: PlayerServices,
    facts: EpisodeFacts,
    readonly controls: ControlsStore,
    readonly events: Events,
  ) {
    this.facts = facts;
    this.recovery = new LoadRecovery(createRecoveryHost(this));
    this.slot = new VideoSlot(services.engine, services.viewId, {
      onOpen: () => this.setUpPlayer(),
      onOpenFailed: error => {
        crashReporter.recordError(error, ErrorIds.useBytePlayerControlsError);
        this.fail({message: String(error), type: 'unknown'});
      },
      onFrame: () => this.showFrame(),
      onTime: position => this.followTime(position),
      onPlaybackState: state => this.events.onPlaybackState(state),
      onBuffering: isBuffering => this.controls.set({isBuffering}),
      onSubtitle: subtitle => this.controls.set({subtitle}),
      onEnd: () => this.events.onEnd(),
      onError: (message, code) => this.fail({message, code}),
    });
  }

  get isInView() {
    return this.rank === LoadingRank.InView;
  }

  get episode(): EpisodeRecord | undefined {
    const {video} = this.facts;
    return isEpisodePlaceholder(video) ? undefined : video;
  }

  setViewLoaded() {
    this.isViewLoaded = true;
  }

  moveTo(rank?: LoadingRank) {
    const wasInView = this.isInView;
    this.rank = rank;
    if (wasInView && !this.isInView) this.recovery.leave();
    if (!wasInView && this.isInView) this.welcome();
    if (rank === undefined) {
      this.slot.release();
      this.isPlaced = false;
      this.hasStarted = false;
      this.earlyFailure = undefined;
      this.controls.set({showPoster: true, subtitle: ''});
    }
  }

  /** Does what the settings, the place of the cell and the other players ask for at the moment. */
  follow() {
    const state = this.services.store.getState();
    const {episode, facts} = this;
    if (this.rank === undefined || !episode) return loadingOrder.settle(this);

    const settings = selectSourceSettings(state);
    const avoided = isSeriesByteCdnAvoided(state, facts.series.videoId) ? settings : null;
    this.source = resolveVideoSource(episode, settings, this.override ?? avoided, facts.nextEpisode);
    const {posterUrl, nextPosterUrl} = this.source;
    this.controls.set({posterUrl: (this.isFinished && nextPosterUrl) || posterUrl});
    this.followSource(settings);
    this.followSpeedAndSubtitles(state, episode);
    this.loadWhenDue(state);
    this.followLoadingOrder();
  }

  seek(position: number) {
    this.isFinished = false;
    this.controls.set({showPoster: !this.slot.hasFrame});
    this.progress.set({position});
    this.slot.seek(position);
  }

  /** To the player's own position, which is more exact than the last one told. */
  getPosition() {
    return this.slot.position || this.progress.get().position;
  }

  private welcome() {
    const {earlyFailure} = this;
    this.earlyFailure = undefined;
    if (this.slot.hasFrame) return this.events.onFrame();
    markEpisodeStartTTS();
    this.recovery.begin();
    if (earlyFailure) void this.recovery.fail(earlyFailure);
    else if (this.slot.isOpen) this.recovery.watchOpening();
  }

  private showFrame() {
    this.controls.set({showPoster: false, isSwitchingQuality: false});
    this.followLoadingOrder();
    if (!this.isInView) return;
    this.recovery.succeed();
    this.events.onFrame();
  }

  private followTime(position: number) {
    const isNextSecond = Math.floor(position) !== Math.floor(this.progress.get().position);
    this.hasStarted = true;
    this.progress.set({position, duration: this.slot.duration});
    if (this.isInView && isNextSecond) this.events.onSecond(Math.floor(position));
  }

  private fail(failure: LoadFailure) {
    this.progress.set({position: this.getPosition()});
    this.slot.drop();
    this.controls.set({showPoster: true, subtitle: ''});
    if (this.isInView) void this.recovery.fail(failure);
    else this.failEarly(failure);
    this.followLoadingOrder();
  }

  /** The other copy may be ready before the viewer comes. */
  private failEarly(failure: LoadFailure) {
    const state = this.services.store.getState();
    const {enabled, awsFallback} = getLoadFallbackConfig(state);
    if (enabled && awsFallback && this.source?.source === 'byte' && this.source.hasAwsCopy) {
      this.override = selectSourceSettings(state);
      this.follow();
    } else this.earlyFailure = failure;
  }

  private loadWhenDue(state: RootState) {
    const {slot, recovery, source, rank} = this;
    if (rank === undefined || !source || !this.isViewLoaded || !selectorIsBytePlusInitialized(state)) return;
    if (slot.isTaken || recovery.isReloadPending || recovery.shownError || this.earlyFailure) return;
    if (!loadingOrder.isTurnOf(rank)) return;
    if (source.videoUrl) void slot.open();
    else this.fail({message: 'The episode has no address', type: 'unknown'});
  }

  private setUpPlayer() {
    const {facts, slot} = this;
    const source = this.source!;
    const state = this.services.store.getState();
    if (!this.isPlaced) this.progress.set({position: findStartPosition(state, facts)});
    this.isPlaced = true;
    const kept = facts.resizeResumeRef;
    if (kept?.current?.chapterId === facts.video.chapterId) kept.current = null;
    this.applied = this.describeApplied(selectSourceSettings(state), source);

    if (getLoadFallbackConfig(state).enabled) slot.reportErrorsEarly();
    slot.load(source, this.progress.get().position);
    slot.setSpeed(this.speed);
    slot.setSubtitles(this.episode?.subs, this.subtitleLanguage);
    slot.setDisplayMode(facts.resizeMode === 'contain' ? DisplayMode.Contain : DisplayMode.Cover);
    if (this.isInView) this.recovery.watchOpening();
    if (!this.controls.get().paused) slot.play();
  }

  private describeApplied({quality, audioLang}: SourceSettings, {videoUrl}: ResolvedVideoSource): Applied {
    return {quality, audioLang, videoUrl, isHorizontal: Boolean(this.episode?.isHorizontal)};
  }

  /** Another quality, language or format goes on from the same place. */
  private followSource(settings: SourceSettings) {
    const {applied, source, slot} = this;
    if (!slot.isOpen || !applied || !source?.videoUrl) return;
    const wanted = this.describeApplied(settings, source);
    const isAudioChanged = wanted.audioLang !== applied.audioLang;
    const isQualityChanged = wanted.quality !== applied.quality;
    const isChosen = isAudioChanged || isQualityChanged || wanted.isHorizontal !== applied.isHorizontal;
    // What plays stays, whatever else would now be the better copy.
    if (this.isInView && (!isChosen || !this.facts.isFocused)) return;

    this.applied = wanted;
    if (wanted.videoUrl === applied.videoUrl) return;
    slot.load(source, this.getPosition());
    if (!this.isInView) return;
    this.controls.set({isSwitchingQuality: true});
    this.cancelSwitching?.();
    this.cancelSwitching = clock.after(SWITCHING_SHOWS_AT_MOST_MS, () =>
      this.controls.set({isSwitchingQuality: false}),
    );
    if (!this.controls.get().paused) slot.play();
    const {toastTopOffset} = this.facts;
    if (isAudioChanged) announceSwitch('audioSetTo', source.audioLanguage, toastTopOffset);
    else if (isQualityChanged) announceSwitch('qualitySetTo', settings.quality, toastTopOffset);
  }

  private followSpeedAndSubtitles(state: RootState, episode: EpisodeRecord) {
    const speed = selectorPlaybackSpeed(state);
    if (speed !== this.speed) this.slot.setSpeed(speed);
    this.speed = speed;
    const language = resolveSubtitleLanguage(episode, selectorSubtitlesLang(state), selectorLanguage(state));
    if (language === this.subtitleLanguage) return;
    this.subtitleLanguage = language;
    this.slot.setSubtitles(episode.subs, language);
    this.controls.set({subtitle: ''});
  }

  /** Neighbours load only once the episode in view has its picture. */
  private followLoadingOrder() {
    const {rank, slot} = this;
    const isWaiting = !slot.hasFrame && !this.recovery.shownError && (this.isInView || slot.isTaken);
    if (rank !== undefined && isWaiting) loadingOrder.wait(this, rank);
    else loadingOrder.settle(this);
  }
}
