/** The app's own addresses say by themselves where they lead. */
export const readOwnLink = (url: string | null) =>
  url?.startsWith('lumvexa://')
    ? {status: 'FOUND', isDeferred: false, deepLinkValue: url, clickEvent: {}}
    : undefined;
