const COUNTED_TAGS = 2;
const MIN_LIKES = 15_000;

type Asked = {
  /** Titles, the most telling first. */
  tags: readonly string[];
  excludedIds: readonly string[];
  includesStage: boolean;
};

const quote = (text: string) => `"${text.replace(/[\\"]/g, '\\$&')}"`;

/** Finds the well-liked series that share a tag. */
export function buildSimilarSeriesFilter({tags, excludedIds, includesStage}: Asked) {
  const anyTag = tags
    .slice(0, COUNTED_TAGS)
    .map(tag => `tags:${quote(tag)}`)
    .join(' OR ');
  return [
    includesStage ? '(status:prod OR status:stage)' : 'status:prod',
    ...excludedIds.map(id => `NOT id:${id}`),
    ...(anyTag ? [`(${anyTag})`] : []),
    'isRemoveContentApp:false',
    `likes>${MIN_LIKES}`,
  ].join(' AND ');
}
