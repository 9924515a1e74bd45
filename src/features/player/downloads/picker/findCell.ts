export type CellGrid = {
  columns: number;
  cellWidth: number;
  cellHeight: number;
  columnGap: number;
  rowGap: number;
};

type Point = {x: number; y: number};

/** The index of the cell at a point of the grid; nothing between cells and beside them. */
export function findCell({x, y}: Point, {columns, cellWidth, cellHeight, columnGap, rowGap}: CellGrid) {
  const [stepX, stepY] = [cellWidth + columnGap, cellHeight + rowGap];
  const column = Math.floor(x / stepX);
  if (y < 0 || column < 0 || column >= columns) return undefined;
  if (x % stepX > cellWidth || y % stepY > cellHeight) return undefined;
  return Math.floor(y / stepY) * columns + column;
}
