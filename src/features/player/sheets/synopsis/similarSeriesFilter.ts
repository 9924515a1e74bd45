import {buildSearchFilters, quote, quoteId} from '#/features/catalogue/search/searchIndex';

const COUNTED_TAGS = 2;
const MIN_LIKES = 15_000;

type Asked = {
  seriesId: string;
  /** Titles, the most telling first. */
  tags: readonly string[];
  includesStage: boolean;
};

/** Finds the other well-liked series that share a tag. */
export function buildSimilarSeriesFilter({seriesId, tags, includesStage}: Asked) {
  const anyTag = tags
    .slice(0, COUNTED_TAGS)
    .map(tag => `tags:${quote(tag)}`)
    .join(' OR ');
  return [
    buildSearchFilters({includesStage}),
    seriesId && `NOT id:${quoteId(seriesId)}`,
    anyTag && `(${anyTag})`,
    `likes>${MIN_LIKES}`,
  ]
    .filter(Boolean)
    .join(' AND ');
}
