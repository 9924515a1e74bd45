/*
 * Works out the masonry rows of the vertical section and hands them to the parent, which draws
 * them. Tags are measured first, since their widths decide how many tag rows a card has and so how
 * high it is. Cards whose tags are measured are packed into lines, and each line becomes a home
 * row. The parent hears of it only when a row really differs.
 */
import {useEffect, useRef} from 'react';
import {PixelRatio} from 'react-native';

import {type SectionItem} from '#/core/records/SectionItem';
import {useAppSelector} from '#/core/store/hooks';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {type HomeRow, type HomeRowKind} from '../rows/HomeRow';
import {type HomeRowsLayout, selectVerticalItems, selectVerticalRow} from '../rows/homeRows';
import {
  getMasonryTags,
  getReadyPrefixLength,
  getTagRows,
  type MasonryLine,
  measureMasonryCards,
  MORE_SERIES_CHIP_BORDER,
  MORE_SERIES_CHIP_GAP,
  MORE_SERIES_CHIP_PADDING,
  MORE_SERIES_DESIGN_WIDTH,
  MORE_SERIES_HEIGHT_ONE_ROW,
  MORE_SERIES_HEIGHT_TWO_ROWS,
  MORE_SERIES_TAG_SIDE_INSET,
  toMasonryRows,
} from './masonry';
import {TAG_TEXT} from './MoreSeriesCard';
import {getMasonrySizes, MoreSeriesLine} from './MoreSeriesLine';
import {getTagTextWidth, useTagTextWidths} from './useTagTextWidths';

/**
 * One shared empty list, so a missing section doesn't give a new array on each render.
 */
const NONE: readonly SectionItem[] = [];
const kind: HomeRowKind = {name: 'moreSeries', draws: () => false, Row: MoreSeriesLine};

type Props = {layout: HomeRowsLayout; onChange: (rows: readonly HomeRow[]) => void};

/** Lays out the vertical section as a masonry. It draws nothing but the texts that have to be measured for that. */
export function MoreSeriesRows({layout, onChange}: Props) {
  const row = useAppSelector(state => selectVerticalRow(state, layout));
  const section = useAppSelector(selectVerticalItems);
  const {lines, measurer} = useMasonryLines(section?.data ?? NONE, layout.columns, isWhole(section));
  const total = section?.totalCount ?? 0;

  const told = useRef<readonly HomeRow[]>([]);
  useEffect(() => {
    const rows = row ? lines.map((line, index) => toRow(row, line, index, layout.columns, total)) : [];
    // Rows are compared by identity, which works because toRow gives back the rows it made. The
    // ref starts empty, so an empty first result isn't reported, but rows that vanish later are.
    if (rows.length === told.current.length && rows.every((own, index) => own === told.current[index]))
      return;
    told.current = rows;
    onChange(rows);
  }, [layout.columns, lines, onChange, row, total]);
  return measurer;
}

/**
 * A missing section or missing counts give 0 >= 0 and so count as whole.
 */
const isWhole = ({currentSize = 0, totalCount = 0}: {currentSize?: number; totalCount?: number} = {}) =>
  currentSize >= totalCount;

/**
 * Keyed weakly by line, so a row can be freed together with its line.
 */
const drawnRows = new WeakMap<MasonryLine, HomeRow>();

/** The same line of the same section gives the same row. */
function toRow(row: HomeRow, line: MasonryLine, index: number, columns: number, total: number): HomeRow {
  const drawn = drawnRows.get(line);
  // A new total needs a new row, since the cards' test ids contain it.
  if (drawn?.section === row.section && drawn.masonry?.total === total) return drawn;
  const masonry = {line, columns, isFirst: index === 0, total};
  // The first card's videoId sets the lines of one section apart, so a line must hold at least one
  // card.
  const added = {...row, kind, id: `${row.id} ${line.cards[0]!.item.videoId}`, masonry};
  drawnRows.set(line, added);
  return added;
}

function useMasonryLines(series: readonly SectionItem[], columns: number, isComplete: boolean) {
  const items = useSeriesCards(series);
  const {contentWidthWithoutRail} = useDimensions();
  const {cardWidth, gap} = useStyles(getMasonrySizes, contentWidthWithoutRail, columns);
  const scale = cardWidth / MORE_SERIES_DESIGN_WIDTH;
  const {widths, scaleKey, measurer} = useTagTextWidths(items.flatMap(getMasonryTags), TAG_TEXT);

  const widthOf = (tag: string) => getTagTextWidth(widths, scaleKey, tag);
  // Only the leading items with all tags measured are laid out, so a later card never takes a
  // place before an earlier one. An item without tags is ready at once.
  const readyCount = getReadyPrefixLength(items, item =>
    getMasonryTags(item).every(tag => widthOf(tag) !== undefined),
  );
  // Padding scales with the card but the border doesn't, as in the card's own styles. The fallback
  // to 0 isn't reached for cards laid out here.
  const toChip = (tag: string) =>
    (widthOf(tag) ?? 0) + 2 * (MORE_SERIES_CHIP_PADDING * scale + MORE_SERIES_CHIP_BORDER);
  // Tag rows are counted within the card's width less both side insets, the same room the card
  // gives its tags. Two rows get the taller height, any other count the lower one.
  const cards = measureMasonryCards(items.slice(0, readyCount), {
    getTags: getMasonryTags,
    getTagRows: tags =>
      getTagRows(
        tags.map(toChip),
        cardWidth - 2 * MORE_SERIES_TAG_SIDE_INSET * scale,
        MORE_SERIES_CHIP_GAP * scale,
      ),
    getHeight: tagRows => (tagRows === 2 ? MORE_SERIES_HEIGHT_TWO_ROWS : MORE_SERIES_HEIGHT_ONE_ROW) * scale,
    roundToPixel: PixelRatio.roundToNearestPixel,
  });
  // Complete only when the section is fully loaded and all its items are measured; until then more
  // cards may follow.
  const isAll = isComplete && readyCount === items.length;
  return {lines: toMasonryRows(cards, {columns, gap, isComplete: isAll}), measurer};
}
