/** How a screen opens and closes a sheet of its own. */
export type SheetHandle = {onOpen: () => void; onClose: () => void};
