import {AuthError, type ProviderProfile} from '../../auth/AuthService';

export type Identity = ProviderProfile & {id: string};

/** The local providers hand out identities as JSON text. */
export const createIdentityToken = (identity: Identity) => JSON.stringify(identity);

/** Facebook hands out addresses that nobody has confirmed. */
export const provesEmail = (providerId: string) => providerId !== 'facebook.com';

export function readIdentity(token: string): Identity {
  try {
    const identity = JSON.parse(token) as ProviderProfile & {id?: unknown};
    if (typeof identity.id === 'string' && identity.id) return {...identity, id: identity.id};
  } catch {
    // Not an identity: refused below.
  }
  throw new AuthError('auth/invalid-credential');
}
