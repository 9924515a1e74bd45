import {clearable, listOf, recordOf, type Shape, text} from '../documents/Shape';
import {contentFlowShape, type ContentFlowRecord} from './ContentFlowRecord';
import {exclusiveTeaserShape, type ExclusiveTeaserRecord} from './ExclusiveTeaserRecord';

/** What brought the viewer and what follows from it; kept beside the user document. */
export type AttributionDocument = {
  contentFlow?: ContentFlowRecord;
  aiSeriesIds?: string[];
  searchAiSeriesIds?: string[];
  exclusiveTeaser?: ExclusiveTeaserRecord | null;
};

export const attributionShape: Shape<AttributionDocument> = {
  contentFlow: recordOf(contentFlowShape),
  aiSeriesIds: listOf(text),
  searchAiSeriesIds: listOf(text),
  exclusiveTeaser: clearable(recordOf(exclusiveTeaserShape)),
};
