/*
 * Holds the poster wall's measures and the pure functions that lay it out: column and poster
 * counts, glide durations, shimmer choice and the dealing of covers. Results follow from the
 * arguments and the current scaling alone, so the same input keeps the same wall.
 */
import {LARGE_SCREEN_MIN_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';

/**
 * Both the fixed count for windows up to the large-screen limit and the least that a larger one
 * gets.
 */
export const COLUMNS_COUNT = 4;
export const POSTERS_PER_COLUMN = 8;
export const POSTER_WIDTH = 85;
export const POSTER_HEIGHT = 128;
export const POSTER_GAP = 5;
export const COLUMN_GAP = 8;
export const SHINE_DURATION_MS = 1100;
export const SHINE_MIN_DELAY_MS = 3000;
export const SHINE_DELAY_SPREAD_MS = 11000;

const MOST_COLUMNS = 12;
const FEWEST_POSTERS = 3;
const COLUMN_DURATIONS = [42000, 34000, 48000, 38000];

const clamp = (value: number, min: number, max: number) => Math.min(max, Math.max(min, value));

export function getColumnsCount(windowWidth: number) {
  if (windowWidth <= LARGE_SCREEN_MIN_WIDTH) return COLUMNS_COUNT;
  const pitch = horizontalScale(POSTER_WIDTH + COLUMN_GAP);
  // The last column needs no gap after it, so one gap is added to the width before dividing;
  // rounding up lets the edge columns be cut rather than leave a bare strip.
  return clamp(Math.ceil((windowWidth + horizontalScale(COLUMN_GAP)) / pitch), COLUMNS_COUNT, MOST_COLUMNS);
}

export function getPostersPerColumn(columns: number, wallHeight: number) {
  if (columns <= COLUMNS_COUNT) return POSTERS_PER_COLUMN;
  const pitch = verticalScale(POSTER_HEIGHT + POSTER_GAP);
  // One poster more than the height needs: a pitch of 150 and a height of 400 give 3 + 1 = 4. The
  // limits keep it from 3 to 8.
  return clamp(Math.ceil(wallHeight / pitch) + 1, FEWEST_POSTERS, POSTERS_PER_COLUMN);
}

/**
 * Later rounds of the list add a second each: column 5 takes 34000 + 1000 = 35000. Up to twelve
 * columns no two share a duration.
 */
export const getColumnDuration = (column: number) =>
  COLUMN_DURATIONS[column % COLUMN_DURATIONS.length]! + Math.floor(column / COLUMN_DURATIONS.length) * 1000;

/**
 * Every third poster, shifted by one per column, so the shimmers lie on diagonals: positions 0, 3,
 * 6 in column 0 and 2, 5, 8 in column 1.
 */
export const hasPosterShine = (column: number, position: number) => (column + position) % 3 === 0;

/** Scattered, but the same on every mount. */
export function getPosterShineDelay(column: number, position: number) {
  const scattered = Math.abs(((column + 1) * 73856093 + (position + 1) * 19349663) % 100000);
  // Delays range from 3000 to 13999 ms. Column 0, position 0 leaves 5756 and waits 8756.
  return SHINE_MIN_DELAY_MS + (scattered % SHINE_DELAY_SPREAD_MS);
}

type Cover = {videoId?: string; coverUrl?: string};
type Wall = {
  sectionItems: Readonly<Record<string, {data?: readonly (Cover & {type?: string})[]} | undefined>>;
  newSeries: readonly Cover[];
  columnsCount: number;
  postersPerColumn: number;
};

/** The covers of each column, each series once before any comes again. */
export function buildPosterColumns({sectionItems, newSeries, columnsCount, postersPerColumn}: Wall) {
  const items = Object.values(sectionItems).flatMap(section => section?.data ?? []);
  const coversById = new Map<string, string>();
  // Section videos come before new series, and the first cover found for an id wins. The map keeps
  // that order for the dealing.
  for (const {videoId, coverUrl} of [...items.filter(({type}) => type === 'video'), ...newSeries]) {
    if (videoId && coverUrl && !coversById.has(videoId)) coversById.set(videoId, coverUrl);
  }
  const covers = [...coversById.values()];
  // Also keeps the remainder below from dividing by zero.
  if (covers.length === 0) return [];
  return Array.from({length: columnsCount}, (_, column) =>
    Array.from({length: postersPerColumn}, (_poster, position) => {
      return covers[(column * postersPerColumn + position) % covers.length]!;
    }),
  );
}
