import {type SectionItem} from '#/core/records/SectionItem';
import {type SeriesRecord} from '#/core/records/SeriesRecord';

import {type TagTitles} from '../tags/tagTitles';

type Drawn = 'videoId' | 'name' | 'coverUrl';

/** A series as cards draw it, with tags that can be read. Only `toSeriesCard` makes one. */
export type SeriesCard = Pick<SeriesRecord, Drawn> &
  Partial<Omit<SeriesRecord, Drawn | 'tags' | 'localization'>> & {
    tagTitles: readonly string[];
    isAiRecommended?: boolean;
  };

/** A document of the catalogue, a card of the home document, or a series that search has found. */
export type CardSource = Pick<SeriesRecord, Drawn> &
  Partial<SeriesRecord> &
  Partial<Pick<SectionItem, 'type' | 'isAiRecommended'>>;

export function toSeriesCard(series: CardSource, titles: TagTitles): SeriesCard {
  const {tags = [], localization: _, type, ...facts} = series;
  // Only the home document names tags by titles of its own; anything else unknown is the id of a tag that has gone.
  const isTitled = type !== undefined && !facts.isAiRecommended;
  const known = tags.map(tag => titles.get(tag) ?? (isTitled && !titles.has(tag) ? tag : null));
  return {...facts, tagTitles: [...new Set(known.filter(title => title !== null))]};
}
