type SheetChange = {
  wasOpen: boolean;
  isOpen: boolean;
  /** The series' end waits for it. */
  isPending: boolean;
  /** The viewer is still at the player. */
  isFocused: boolean;
};

/** What a sheet's change means to a series' end: it goes on once the sheet has closed, unless the viewer has left. */
export function getSeriesEndSheetAction({wasOpen, isOpen, isPending, isFocused}: SheetChange) {
  if (!isPending || !wasOpen || isOpen) return 'none';
  return isFocused ? 'continue' : 'drop';
}
