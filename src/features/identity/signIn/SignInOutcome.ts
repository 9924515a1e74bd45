/**
 * What a way into an account comes to, and what that means for the account that was there before:
 *
 * | outcome            | the account before                                                           |
 * | ------------------ | ---------------------------------------------------------------------------- |
 * | `kept`             | goes on under its id and can be signed in to from now on; nothing moves      |
 * | `same`             | is the one that was signed in to                                             |
 * | `switched`         | is left for the one signed in to; an anonymous one gives it all it gathered  |
 * | `emailLoginNeeded` | stays, untouched: the identity's e-mail has an account with a password       |
 * | `cancelled`        | stays, untouched                                                             |
 * | `refused`          | stays, untouched: what the viewer gave doesn't open an account               |
 * | `failed`           | stays, untouched: a service couldn't be reached or had nothing to offer      |
 */
export type SignInOutcome =
  | {kind: 'kept' | 'same' | 'switched'}
  | {kind: 'emailLoginNeeded'; email: string}
  | {kind: 'cancelled'}
  | {kind: 'refused'; reason: 'wrongCredentials' | 'emailInUse'}
  | {kind: 'failed'};

export const isSignedIn = ({kind}: SignInOutcome) =>
  kind === 'kept' || kind === 'same' || kind === 'switched';
