import {type FieldFilter} from '#/platform/documents/DocumentDatabase';

import {readSeries, released} from './readSeries';

/** The best liked come first. */
export const readPopularSeries = (language: string, limit: number, filters: FieldFilter[] = []) =>
  readSeries({
    filters: [released, ...filters],
    order: {fieldPath: 'likes', directionStr: 'desc'},
    limit,
    language,
  });
