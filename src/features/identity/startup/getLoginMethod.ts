import {type AuthUser} from '#/platform/auth/AuthService';

const METHODS = [
  ['apple.com', 'apple'],
  ['google.com', 'google'],
  ['password', 'email'],
] as const;

/** How analytics name the way into an account. */
export function getLoginMethod({isAnonymous, providerIds}: AuthUser) {
  if (isAnonymous) return 'anonymous';
  return METHODS.find(([providerId]) => providerIds.includes(providerId))?.[1] ?? 'unknown';
}
