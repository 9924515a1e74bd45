export const EDeepLinkAction = {
  NAVIGATE_TO: 'navigateTo',
  CUSTOM: 'custom',
  CONTINUE_WATCHING: 'continueWatching',
  OPEN_MODAL: 'openModal',
} as const;
export type EDeepLinkAction = (typeof EDeepLinkAction)[keyof typeof EDeepLinkAction];
