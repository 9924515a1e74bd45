/** For a list's `CellRendererComponent`: Android's screen readers go by where cells are drawn. */
export const ListCell = undefined;
