import {type AuthUser} from '#/platform/auth/AuthService';

import {guestKeys} from './guestKeys';
import {moveNotes} from './moveNotes';

/** From before the account changes on, what the guest has gathered will follow, whatever happens. */
export async function leaveGuest<Entry extends {user: AuthUser}>(
  guest: string,
  signIn: () => Promise<Entry>,
) {
  const keys = await guestKeys.ask(guest);
  guestKeys.save(guest, keys);
  moveNotes.open(guest);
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
