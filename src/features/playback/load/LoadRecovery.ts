import {type PlayerLoadFallbackConfig} from '#/analytics/remoteConfig/configRecords';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {isDeviceOnline} from '#/core/network/isDeviceOnline';
import {waitForNetwork} from '#/core/network/waitForNetwork';
import {wasJustOffline} from '#/core/network/wasJustOffline';
import {clock, type CancelTimer} from '#/platform/clock/clock';

import {type Copy} from '../source/Copy';
import {
  createLoadAttempt,
  getLoaderStage,
  getLoadWaitMs,
  HINT_DELAY_MS,
  LOADER_DELAY_MS,
  shouldReportLoadResult,
} from './LoadAttempt';
import {decideErrorOutcome, type ErrorOutcome} from './loadPolicy';
import {type LoaderStage, type PlayerLoadError} from './PlayerLoadError';

const RETRY_DELAY_MS = ONE_SECOND_IN_MS;
/** Without the fallback policy. */
const MOST_PLAIN_RETRIES = 3;

type FailedLoad = {
  error: PlayerLoadError;
  copy?: Copy;
  /** There is a copy that hasn't failed. */
  hasOtherCopy: boolean;
  config: PlayerLoadFallbackConfig;
};

/**
 * Measures the wait for an episode's first frame, and says what to do about each failure: wait for the network, try
 * again, take the other copy, or tell the viewer.
 */
export class LoadRecovery {
  stage: LoaderStage = 'none';
  /** Only the viewer can start another try. */
  shownError: PlayerLoadError | null = null;
  private attempt = createLoadAttempt();
  private cancelStage?: CancelTimer;
  private cancelOpenTimeout?: CancelTimer;
  private cancelAnswer?: () => void;

  constructor(private readonly onStage: () => void) {}

  /** A failure is being answered: nobody else may load meanwhile. */
  get isAnswering() {
    return this.cancelAnswer !== undefined;
  }

  get isFallbackUsed() {
    return this.attempt.fallbackUsed;
  }

  private get isWaiting() {
    return this.attempt.isOpen && this.attempt.pausedAt === undefined;
  }

  /** The viewer waits for the first frame from now on. */
  begin(showLoaderAtOnce = false) {
    this.cancelPending();
    this.shownError = null;
    this.attempt = {...createLoadAttempt(true, showLoaderAtOnce), startedAt: clock.monotonicNow()};
    this.followStage();
  }

  /** A failure tells that the viewer waits again. */
  ensureBegun() {
    if (!this.attempt.isOpen) this.begin();
  }

  /** A player has begun to load: one that stays silent counts as failed. */
  watchOpening({enabled, openTimeoutSeconds}: PlayerLoadFallbackConfig, onTimeout: () => void) {
    this.cancelOpenTimeout?.();
    if (enabled && this.isWaiting)
      this.cancelOpenTimeout = clock.after(openTimeoutSeconds * ONE_SECOND_IN_MS, onTimeout);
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
  }

  /** Nothing when the viewer went on before there was an answer. */
  async decide(failed: FailedLoad): Promise<ErrorOutcome | undefined> {
    this.cancelPending();
    this.attempt.lastError = failed.error;
    let isCancelled = false;
    this.cancelAnswer = () => (isCancelled = true);
    const isOnline = (await isDeviceOnline()) && !wasJustOffline();
    return isCancelled ? undefined : this.choose(failed, isOnline);
  }

  /** Whether, after the pause that the answer asks for, the episode is to be loaded again. */
  carryOut(outcome: ErrorOutcome, {copy, config}: FailedLoad): Promise<boolean> {
    const {attempt} = this;
    if (outcome === 'wait_network') return this.pause(waitForNetwork);
    if (outcome === 'retry') {
      const delay = config.enabled ? RETRY_DELAY_MS : RETRY_DELAY_MS * 2 ** attempt.retryCount;
      if (copy) attempt.retried.add(copy.kind);
      attempt.retryCount++;
      return this.pause(run => clock.after(delay, run));
    }
    this.cancelPending();
    if (outcome === 'fallback') attempt.fallbackUsed = true;
    else this.shownError = attempt.lastError ?? {type: 'unknown'};
    return Promise.resolve(outcome === 'fallback');
  }

  /** Ends the wait, and gives it back once if it is worth a report. */
  end() {
    const {attempt} = this;
    const isNews = attempt.isOpen && shouldReportLoadResult(attempt, clock.monotonicNow());
    this.cancelPending();
    this.cancelStage?.();
    this.stage = 'none';
    this.attempt = createLoadAttempt();
    return isNews ? attempt : undefined;
  }

  private choose({error, copy, hasOtherCopy, config}: FailedLoad, isOnline: boolean): ErrorOutcome {
    const {retryCount, retried, fallbackUsed} = this.attempt;
    const needsNetwork = copy?.needsNetwork ?? true;
    if (!config.enabled && isOnline) return retryCount < MOST_PLAIN_RETRIES ? 'retry' : 'error_shown';
    return decideErrorOutcome({
      errorType: error.type,
      isOnline,
      needsNetwork,
      canSwitchSource: hasOtherCopy && !fallbackUsed && (copy?.kind !== 'byte' || config.awsFallback),
      isRetryUsed: copy === undefined || retried.has(copy.kind),
    });
  }

  private pause(start: (run: () => void) => () => void) {
    return new Promise<boolean>(resolve => {
      let isOver = false;
      const finish = (isDue: boolean) => {
        isOver = true;
        this.cancelAnswer = undefined;
        resolve(isDue);
      };
      const stop = start(() => finish(true));
      if (isOver) return;
      this.cancelAnswer = () => {
        stop();
        finish(false);
      };
    });
  }

  private followStage() {
    this.cancelStage?.();
    const {attempt} = this;
    const wait = getLoadWaitMs(attempt, clock.monotonicNow());
    this.stage = getLoaderStage(wait, attempt.showLoaderAtOnce);
    if (this.stage === 'hint') attempt.hintShown = true;
    else {
      const next = wait < LOADER_DELAY_MS ? LOADER_DELAY_MS : HINT_DELAY_MS;
      this.cancelStage = clock.after(next - wait, () => this.followStage());
    }
    this.onStage();
  }

  private cancelPending() {
    this.cancelAnswer?.();
    this.cancelAnswer = undefined;
    this.cancelOpenTimeout?.();
  }
}
