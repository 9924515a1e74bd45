import {type ContentFlowRecord} from './ContentFlowRecord';
import {type ExclusiveTeaserRecord} from './ExclusiveTeaserRecord';

/** What brought the viewer and what follows from it; kept beside the user document. */
export type AttributionDocument = {
  contentFlow?: ContentFlowRecord;
  aiSeriesIds?: string[];
  searchAiSeriesIds?: string[];
  exclusiveTeaser?: ExclusiveTeaserRecord | null;
};
