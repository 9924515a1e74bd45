import {chunksOf} from '#/core/lists/chunksOf';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';

/** The sizes below are drawn for a card of this width, and grow with it. */
export const MORE_SERIES_DESIGN_WIDTH = 171.5;
export const MORE_SERIES_HEIGHT_ONE_ROW = 278;
export const MORE_SERIES_HEIGHT_TWO_ROWS = 302;
export const MORE_SERIES_TAG_SIDE_INSET = 10;
export const MORE_SERIES_CHIP_PADDING = 6;
/** In pixels, whatever the card's width. */
export const MORE_SERIES_CHIP_BORDER = 1;
export const MORE_SERIES_CHIP_GAP = 4;
const MORE_SERIES_MAX_TAGS = 2;

export type MasonryCard = {
  item: SeriesCard;
  /** Among all cards, from 0. */
  index: number;
  height: number;
  tags: readonly string[];
  tagRows: 1 | 2;
};

export const getMasonryTags = ({tagTitles}: Pick<SeriesCard, 'tagTitles'>) =>
  tagTitles.filter(Boolean).slice(0, MORE_SERIES_MAX_TAGS);

export function getReadyPrefixLength<Item>(items: readonly Item[], isReady: (item: Item) => boolean) {
  const first = items.findIndex(item => !isReady(item));
  return first < 0 ? items.length : first;
}

/** Whether the chips find room side by side. */
export function getTagRows([first, second]: readonly number[], available: number, gap: number) {
  if (first === undefined || second === undefined) return 1;
  // One more, for widths that were rounded.
  return first + gap + second + 1 <= available ? 1 : 2;
}

type Measures = {
  getTags: (item: SeriesCard) => readonly string[];
  getTagRows: (tags: readonly string[]) => 1 | 2;
  getHeight: (tagRows: 1 | 2) => number;
  roundToPixel?: (size: number) => number;
};

export const measureMasonryCards = (
  items: readonly SeriesCard[],
  {getTags, getTagRows: countRows, getHeight, roundToPixel = size => size}: Measures,
): MasonryCard[] =>
  items.map((item, index) => {
    const tags = getTags(item);
    const tagRows = countRows(tags);
    return {item, index, height: roundToPixel(getHeight(tagRows)), tags, tagRows};
  });

/** A card in its column, so far below the top of its line. */
type PlacedCard = MasonryCard & {column: number; top: number};

/** As many cards as there are columns. The line ends where the first column does: others reach into the next one. */
export type MasonryLine = {cards: readonly PlacedCard[]; height: number};

/** By its first card: a line that stays the same is the same object, and isn't drawn again. */
const drawnLines = new WeakMap<SeriesCard, MasonryLine>();

function reuse(line: MasonryLine) {
  const key = line.cards[0]!.item;
  const drawn = drawnLines.get(key);
  if (drawn && isSame(drawn, line)) return drawn;
  drawnLines.set(key, line);
  return line;
}

const describe = ({item: _, ...place}: PlacedCard) => JSON.stringify(place);

const isSame = (one: MasonryLine, other: MasonryLine) =>
  one.height === other.height &&
  one.cards.length === other.cards.length &&
  one.cards.every((card, place) => {
    const twin = other.cards[place]!;
    return card.item === twin.item && describe(card) === describe(twin);
  });

/**
 * Lines of cards, `gap` apart. Of each line the highest card goes where there is most room, so that the columns stay
 * nearly even. Only whole lines: more cards must not move those that are there.
 */
export function toMasonryRows(
  cards: readonly MasonryCard[],
  {columns, gap, isComplete}: {columns: number; gap: number; isComplete: boolean},
): MasonryLine[] {
  const ends = Array<number>(columns).fill(0);
  const lines = chunksOf(cards, columns).filter(({length}) => isComplete || length === columns);
  return lines.map((line, index) => {
    const lineTop = Math.min(...ends);
    const roomiest = [...ends.keys()].slice(0, line.length).sort((one, other) => ends[one]! - ends[other]!);
    const highest = [...line].sort((one, other) => other.height - one.height);
    const placed = highest.map((card, place) => {
      const column = roomiest[place]!;
      const top = ends[column]! - lineTop;
      ends[column]! += card.height + gap;
      return {...card, column, top};
    });
    const isLast = index === lines.length - 1;
    const height = (isLast ? Math.max(...ends) : Math.min(...ends)) - lineTop;
    return reuse({cards: placed.sort((one, other) => one.column - other.column), height});
  });
}
