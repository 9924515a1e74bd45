import {isPlainObject} from '#/core/isPlainObject';
import {EExclusiveTeaserType, type ExclusiveTeaserSeriesEntry} from '#/core/records/ExclusiveTeaserRecord';

import {listOf} from './configShapes';

const types: unknown[] = Object.values(EExclusiveTeaserType);
const isEntry = (value: unknown): value is ExclusiveTeaserSeriesEntry =>
  isPlainObject(value) &&
  typeof value.seriesId === 'string' &&
  value.seriesId !== '' &&
  types.includes(value.type);

let last: {list: ExclusiveTeaserSeriesEntry[]; text: string} = {list: [], text: '[]'};

/** Gives the same list while its content stays the same: readers compare by identity. */
export function parseExclusiveTeaserSeries(configured: unknown): ExclusiveTeaserSeriesEntry[] {
  const list = listOf(configured).filter(isEntry);
  const text = JSON.stringify(list);
  if (text !== last.text) last = {list, text};
  return last.list;
}
