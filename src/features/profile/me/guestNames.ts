/** What viewers without a name are called; each keeps the one that was drawn. */
export const GUEST_NAME_KEYS = [
  'mysteryViewer',
  'secretWatcher',
  'shadowBinger',
  'theSilentWatcher',
  'invisibleGuest',
] as const;

export const getGuestNameKey = (index = 0) => GUEST_NAME_KEYS[index] ?? GUEST_NAME_KEYS[0];
