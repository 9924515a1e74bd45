import {type PlayerLoadFallbackConfig} from '#/analytics/remoteConfig/configRecords';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {isDeviceOnline} from '#/core/network/isDeviceOnline';
import {waitForNetwork} from '#/core/network/waitForNetwork';
import {type PlaybackSourceKind} from '#/core/records/PlaybackSourceKind';
import {clock, type CancelTimer} from '#/platform/clock/clock';

import {
  createLoadAttempt,
  getLoaderStage,
  getLoadWaitMs,
  HINT_DELAY_MS,
  LOADER_DELAY_MS,
  type LoadAttempt,
  shouldReportLoadResult,
} from './LoadAttempt';
import {classifyPlayerError, decideErrorOutcome, type ErrorOutcome, hasErrorCode} from './loadPolicy';
import {type LoaderStage, type PlayerErrorType, type PlayerLoadError} from './PlayerLoadError';

export const RETRY_DELAY_MS = ONE_SECOND_IN_MS;
/** Without the fallback policy. */
const MOST_PLAIN_RETRIES = 3;

export type LoadFailure = {message: string; code?: number; type?: PlayerErrorType};
export type LoadResult = 'success' | 'error' | 'left';

type Copies = {source: PlaybackSourceKind; hasAwsCopy: boolean; hasByteCopy: boolean};

export type RecoveryHost = {
  getConfig(): PlayerLoadFallbackConfig;
  getCopies(): Copies;
  /** Makes the player anew. */
  reload(): void;
  /** From now on the other copy is the one to load. */
  switchCopy(from: PlaybackSourceKind): void;
  /** The plain copy plays after the vendor's had failed. */
  keepPlainCopy(): void;
  show(shown: {loaderStage?: LoaderStage; loadError?: PlayerLoadError | null}): void;
  reportFailure(failure: LoadFailure, error: PlayerLoadError, outcome: ErrorOutcome): void;
  reportResult(attempt: LoadAttempt, result: LoadResult): void;
};

/**
 * Brings an episode to its first frame: measures the wait, and answers each failure by waiting for the network,
 * by trying again, with the other copy, or by telling the viewer.
 */
export class LoadRecovery {
  private attempt = createLoadAttempt();
  private loadError: PlayerLoadError | null = null;
  private cancelStage?: CancelTimer;
  private cancelOpenTimeout?: CancelTimer;
  private cancelReload?: CancelTimer;

  constructor(private readonly host: RecoveryHost) {}

  get shownError() {
    return this.loadError;
  }

  /** A failure is being answered: nobody else may load meanwhile. */
  get isReloadPending() {
    return this.cancelReload !== undefined;
  }

  private get isWaiting() {
    return this.attempt.isOpen && this.attempt.pausedAt === undefined;
  }

  /** The viewer waits for the first frame from now on. */
  begin(attempt = createLoadAttempt(true)) {
    this.cancelPending();
    this.attempt = {...attempt, startedAt: clock.monotonicNow()};
    this.followStage();
  }

  /** A player has begun to load: one that stays silent counts as failed. */
  watchOpening() {
    this.cancelOpenTimeout?.();
    this.cancelOpenTimeout = undefined;
    const {enabled, openTimeoutSeconds} = this.host.getConfig();
    if (!enabled || !this.isWaiting) return;
    const fail = () => void this.fail({message: 'open_timeout', type: 'network'});
    this.cancelOpenTimeout = clock.after(openTimeoutSeconds * ONE_SECOND_IN_MS, fail);
  }

  /** The app is in the background: nobody waits. */
  suspend() {
    if (!this.isWaiting) return;
    this.attempt.pausedAt = clock.monotonicNow();
    this.cancelStage?.();
    this.cancelOpenTimeout?.();
  }

  resume() {
    const {attempt} = this;
    if (!attempt.isOpen || attempt.pausedAt === undefined) return;
    const now = clock.monotonicNow();
    attempt.waitedBeforeMs = getLoadWaitMs(attempt, now);
    attempt.startedAt = now;
    attempt.pausedAt = undefined;
    this.followStage();
    if (!this.isReloadPending) this.watchOpening();
  }

  async fail(failure: LoadFailure) {
    const {code, type = classifyPlayerError(code)} = failure;
    this.cancelPending();
    if (!this.attempt.isOpen) this.begin();
    const {attempt} = this;
    const error = {type, ...(hasErrorCode(code) && {code})};
    attempt.lastError = error;
    // Nothing else reloads while the answer is on its way.
    this.cancelReload = () => undefined;

    const isOnline = await isDeviceOnline();
    if (attempt !== this.attempt || !attempt.isOpen) return;
    const outcome = this.decide(type, isOnline);
    this.host.reportFailure(failure, error, outcome);
    this.answer(outcome, error);
  }

  succeed() {
    const {attempt} = this;
    this.cancelPending();
    if (attempt.isOpen && attempt.fallbackUsed && this.host.getCopies().source === 'aws')
      this.host.keepPlainCopy();
    this.close('success');
    this.showError(null);
  }

  /** The viewer went on: what was tried is forgotten. */
  leave() {
    this.cancelPending();
    this.close('left');
    this.attempt = createLoadAttempt();
    this.showError(null);
  }

  /** From the error's sheet: everything may be tried once more. */
  startAgain() {
    this.showError(null);
    this.begin(createLoadAttempt(true, true));
    this.host.reload();
  }

  private decide(errorType: PlayerErrorType, isOnline: boolean): ErrorOutcome {
    const {enabled, awsFallback} = this.host.getConfig();
    const {source, hasAwsCopy, hasByteCopy} = this.host.getCopies();
    const {retryCount, isRetryUsed, fallbackUsed} = this.attempt;
    if (!enabled) {
      if (!isOnline) return 'wait_network';
      return retryCount < MOST_PLAIN_RETRIES ? 'retry' : 'error_shown';
    }
    return decideErrorOutcome({
      errorType,
      isOnline,
      canSwitchSource: !fallbackUsed && (source === 'byte' ? awsFallback && hasAwsCopy : hasByteCopy),
      isRetryUsed: isRetryUsed[source],
    });
  }

  private answer(outcome: ErrorOutcome, error: PlayerLoadError) {
    const {attempt, host} = this;
    const {source} = host.getCopies();
    if (outcome === 'wait_network') {
      const stopWaiting = waitForNetwork(this.reload);
      if (this.isReloadPending) this.cancelReload = stopWaiting;
    } else if (outcome === 'retry') {
      const delay = host.getConfig().enabled ? RETRY_DELAY_MS : RETRY_DELAY_MS * 2 ** attempt.retryCount;
      attempt.isRetryUsed[source] = true;
      attempt.retryCount++;
      this.cancelReload = clock.after(delay, this.reload);
    } else if (outcome === 'fallback') {
      attempt.fallbackUsed = true;
      host.switchCopy(source);
      this.reload();
    } else {
      this.cancelPending();
      this.close('error');
      this.showError(error);
    }
  }

  private readonly reload = () => {
    this.cancelReload = undefined;
    this.host.reload();
  };

  /** Each attempt closes, and is reported, once. */
  private close(result: LoadResult) {
    const {attempt} = this;
    if (attempt.isOpen && shouldReportLoadResult(attempt, clock.monotonicNow()))
      this.host.reportResult(attempt, result);
    attempt.isOpen = false;
    this.cancelStage?.();
    this.host.show({loaderStage: 'none'});
  }

  private showError(loadError: PlayerLoadError | null) {
    this.loadError = loadError;
    this.host.show({loadError});
  }

  private followStage() {
    this.cancelStage?.();
    const {attempt} = this;
    const wait = getLoadWaitMs(attempt, clock.monotonicNow());
    const loaderStage = getLoaderStage(wait, attempt.showLoaderAtOnce);
    if (loaderStage === 'hint') attempt.hintShown = true;
    else {
      const next = wait < LOADER_DELAY_MS ? LOADER_DELAY_MS : HINT_DELAY_MS;
      this.cancelStage = clock.after(next - wait, () => this.followStage());
    }
    this.host.show({loaderStage});
  }

  private cancelPending() {
    this.cancelReload?.();
    this.cancelReload = undefined;
    this.cancelOpenTimeout?.();
  }
}
