import {type TagRecord} from '#/core/records/TagRecord';

const SHOWN_TAGS = 2;

type Tag = Pick<TagRecord, 'tagId' | 'title'>;
type Movie = {label: string; tagIds?: readonly string[]; visibleTags: readonly Tag[]; language: string};

/** "Movie · Crime · Road trip" */
export function getMovieSubtitle({label, tagIds = [], visibleTags, language}: Movie) {
  const titles = tagIds
    .map(id => visibleTags.find(({tagId}) => tagId === id)?.title)
    .flatMap(title => title?.[language] || title?.en || []);
  return [label, ...titles.slice(0, SHOWN_TAGS)].join(' · ');
}
