import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {appState} from '#/platform/appState/appState';
import {clock, type CancelTimer} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {type Readable, type SnapshotMetadata} from '#/platform/documents/DocumentDatabase';

import {isDeviceOnline} from '../network/isDeviceOnline';
import {hasErrorCode} from './hasErrorCode';

const DEFAULT_SERVER_READ_WAIT_MS = 5 * ONE_SECOND_IN_MS;

type WithMetadata = {metadata: SnapshotMetadata};

/**
 * Reads from the server only. A device that is online may still be without a connection to the database:
 * then the read waits for it.
 */
export async function getFromServer<Snapshot extends WithMetadata>(
  target: Readable<Snapshot>,
  waitMs = DEFAULT_SERVER_READ_WAIT_MS,
): Promise<Snapshot> {
  try {
    return await target.get({source: 'server'});
  } catch (error) {
    if (!hasErrorCode(error, 'unavailable') || !(await isDeviceOnline())) throw error;
    const start = clock.monotonicNow();
    const elapsed = () => Math.round(clock.monotonicNow() - start);
    try {
      const snapshot = await waitForServerSnapshot(target, waitMs, error);
      crashReporter.log(`firestore_server_read waited_ms=${elapsed()}`);
      return snapshot;
    } catch (failure) {
      crashReporter.log(`firestore_server_read gave_up_ms=${elapsed()}`);
      throw failure;
    }
  }
}

/** The time in the background doesn't count: the system cuts the connection there. */
function waitForServerSnapshot<Snapshot extends WithMetadata>(
  target: Readable<Snapshot>,
  waitMs: number,
  unavailable: unknown,
) {
  const endings: (() => void)[] = [];
  let cancelTimer: CancelTimer | undefined;
  const answer = new Promise<Snapshot>((resolve, reject) => {
    const updateTimer = () => {
      if (appState.current() === 'background') {
        cancelTimer?.();
        cancelTimer = undefined;
      } else cancelTimer ??= clock.after(waitMs, () => reject(unavailable));
    };
    endings.push(
      target.onSnapshot(
        {includeMetadataChanges: true},
        snapshot => {
          if (!snapshot.metadata.fromCache) resolve(snapshot);
        },
        reject,
      ),
      appState.subscribe(updateTimer),
    );
    updateTimer();
  });
  return answer.finally(() => {
    cancelTimer?.();
    for (const end of endings) end();
  });
}
