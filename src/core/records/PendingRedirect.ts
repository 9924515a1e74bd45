/** A series that a link wants in the player. */
export type PendingPlayerRedirect = {
  videoId: string;
  /** Where analytics say the opening came from. */
  place: string;
  /** Which of the place's offers was taken. */
  type?: string;
  /** Episode number to open. */
  order?: number;
  /** The link came with the install, not with a tap in the running app. */
  deferred: boolean;
  /** The viewer came to the app for it: the next start goes on with it if this one ends too early. */
  isFirst?: boolean;
};

/** A screen that a link wants open. */
export type PendingScreenRedirect = {screen: string; tvCode?: string};
