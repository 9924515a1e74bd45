import {flag, number, or, type Shape, text} from '../documents/Shape';
import {seriesCopyShape, type SeriesRecord} from './SeriesRecord';

/** A card of a Home section: a copy of the series' card fields, with tag titles instead of tag ids. */
export type SectionItem = Pick<
  SeriesRecord,
  | 'videoId'
  | 'name'
  | 'originalName'
  | 'likes'
  | 'coverUrl'
  | 'clearCover'
  | 'logoUrl'
  | 'squareCover'
  | 'coverBlurHash'
  | 'isExclusive'
  | 'isGoldExclusive'
  | 'isPrePremiere'
  | 'isRemoveContentApp'
  | 'newUntil'
  | 'releaseDate'
  | 'description'
  | 'byteVideoLangs'
  | 'episodeParts'
  | 'tags'
> & {
  order: number;
  /** "video" for series. */
  type: string;
  isAiRecommended?: boolean;
};

export const sectionItemShape: Shape<SectionItem> = {
  ...seriesCopyShape,
  order: or(number, 0),
  type: or(text, 'video'),
  isAiRecommended: flag,
};
