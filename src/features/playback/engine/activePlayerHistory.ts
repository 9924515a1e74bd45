let saveHistory: (() => void) | undefined;

/** Of the player in view. */
export function setActivePlayerSaveHistory(save: () => void) {
  saveHistory = save;
}

/** Keeps the viewer's place before something takes them elsewhere. */
export const triggerActivePlayerSaveHistory = () => saveHistory?.();
