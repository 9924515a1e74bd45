import {type TagRecord} from '#/core/records/TagRecord';
import {random} from '#/platform/random/random';

/** The colours of tag chips; `dark` asks for a dark label. */
export const TAGS_COLORS = [
  {bg: '#DC5220', dark: false},
  {bg: '#C30051', dark: false},
  {bg: '#C30000', dark: false},
  {bg: '#06A23F', dark: false},
  {bg: '#07B59E', dark: false},
  {bg: '#4102EC', dark: false},
  {bg: '#0072ED', dark: false},
  {bg: '#E4B700', dark: true},
  {bg: '#EB8B11', dark: true},
  {bg: '#EEEE51', dark: true},
  {bg: '#740DDB', dark: false},
  {bg: '#A631FE', dark: false},
  {bg: '#A506A8', dark: false},
] as const;

export const pickTagColor = () => Math.floor(random() * TAGS_COLORS.length);

type TagColors = Partial<Record<string, number>>;

/** Colours for the tags of one card, each another one as long as there are any. */
export function getUniqueTagColors(tags: readonly Pick<TagRecord, 'tagId'>[], tagColorMap: TagColors) {
  const colors: TagColors = {};
  const used = new Set<number>();
  for (const {tagId} of tags) {
    const stored = tagColorMap[tagId];
    // A single chip can't clash: it waits for its own colour.
    if (stored === undefined && tags.length === 1) continue;
    const start = stored ?? pickTagColor();
    let color = start;
    while (used.has(color) && used.size < TAGS_COLORS.length) color = (color + 1) % TAGS_COLORS.length;
    used.add(color);
    colors[tagId] = color;
  }
  return colors;
}
