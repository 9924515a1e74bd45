import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type AuthUser} from '#/platform/auth/AuthService';
import {within} from '#/platform/clock/within';
import {documentDatabase} from '#/platform/services';

import {guestKeys} from './guestKeys';
import {moveNotes} from './moveNotes';

const LONGEST_WRITE_MS = 3 * ONE_SECOND_IN_MS;

/** From before the account changes on, what the guest has gathered will follow, whatever happens. */
export async function leaveGuest<Entry extends {user: AuthUser}>(
  guest: string,
  signIn: () => Promise<Entry>,
) {
  const keys = await guestKeys.ask(guest);
  guestKeys.save(guest, keys);
  moveNotes.open(guest);
  // What waits to be sent when the account changes stays with the guest, out of reach of the move.
  const written = documentDatabase.waitForPendingWrites().catch(() => undefined);
  await within(LONGEST_WRITE_MS, written);
  let next = guest;
  try {
    const entry = await signIn();
    next = entry.user.uid;
    return entry;
  } finally {
    // A window that has started meanwhile found the guest still there, and forgot their keys.
    guestKeys.save(guest, keys);
    aim(guest, next);
  }
}

/** The app was closed while guests signed in: whoever is there now is who they became. */
export const finishLeaving = (next: string) => moveNotes.opened().forEach(guest => aim(guest, next));

function aim(guest: string, next: string) {
  if (next !== guest) return moveNotes.aim(guest, next);
  moveNotes.drop(guest);
  guestKeys.forget(guest);
}
