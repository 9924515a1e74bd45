type Row = {id: string};
/** Of rows that have been drawn, by their ids. */
export type RowHeights = ReadonlyMap<string, number>;
/** Of the screen over the rows: its upper edge in their coordinates. */
type View = {top: number; height: number};

/** In screens, from the one in view: how far rows are drawn before the viewer is there, and kept when he has left. */
const AHEAD = 1.5;
const KEPT = 4;
/** Of a screen: a row's height while none is known. */
const USUAL_SHARE = 0.3;

/** Where the rows stand, in their own coordinates. */
export function getPlaces(rows: readonly Row[], heights: RowHeights, {height}: Pick<View, 'height'>) {
  const known = rows.flatMap(({id}) => heights.get(id) ?? []);
  const usual =
    known.length > 0 ? known.reduce((sum, one) => sum + one, 0) / known.length : height * USUAL_SHARE;
  let end = 0;
  return rows.map(({id}) => {
    const start = end;
    end += heights.get(id) ?? usual;
    return {start, end, isNew: !heights.has(id)};
  });
}

/**
 * Which rows are drawn, and the room that the others take before and after them. What is in view comes first; then
 * one new row at a time, each as soon as the one before has its height.
 */
export function getRowWindow(rows: readonly Row[], heights: RowHeights, view: View, isResting = false) {
  const places = getPlaces(rows, heights, view);
  const bottom = view.top + view.height;
  const getReach = (isNew: boolean) => (isNew ? AHEAD : KEPT) * view.height;
  const first = places.findIndex(({end, isNew}) => end > view.top - getReach(isNew));
  const from = first < 0 ? places.length : first;
  let to = from;
  let isGrowing = false;
  // While the list rests there is time to draw more, but only below: new rows above would move what is in view.
  for (const {start, isNew} of places.slice(from)) {
    const isInView = start < bottom;
    if (start >= bottom + getReach(isNew && !isResting) || (isNew && isGrowing && !isInView)) break;
    isGrowing ||= isNew;
    to++;
  }
  const total = places.at(-1)?.end ?? 0;
  const end = places[to]?.start ?? total;
  return {from, to, before: places[from]?.start ?? total, end, after: total - end};
}

/**
 * The rows in their new order. One that joins them while the viewer looks at its place takes the next place below the
 * screen: nothing moves away from under a finger.
 */
export function letRowsIn<Own extends Row>(
  shown: readonly Own[],
  rows: readonly Own[],
  heights: RowHeights,
  view: View,
): readonly Own[] {
  const places = getPlaces(shown, heights, view);
  const inView = new Set(
    shown.filter((_, index) => places[index]!.start < view.top + view.height).map(({id}) => id),
  );
  const kept = rows.filter(({id}) => inView.has(id));
  const isInOrder = shown
    .filter(({id}) => kept.some(row => row.id === id))
    .every(({id}, at) => id === kept[at]!.id);
  return isInOrder ? [...kept, ...rows.filter(({id}) => !inView.has(id))] : rows;
}
