import {type PostPlayCard} from './PostPlayCard';
import {type SeriesRecord} from './SeriesRecord';

/** A card's series, or only its id when a link opens the player. */
export type PlayableSeries = Partial<SeriesRecord> & Pick<SeriesRecord, 'videoId'>;

/** Parameters of the series player's route. */
export type PlayerRouteParams = {
  series: PlayableSeries;
  /** Where the opening came from, for analytics. */
  place?: string;
  section?: string;
  /** 1-based place of the tapped card in its list. */
  placeId?: number;
  option?: string;
  /** Where an AI-chosen series was offered. */
  aiSource?: string;
  /** Episode number to open. */
  order?: number;
  /** Replaces `place` in "series_open". */
  seriesOpenPlace?: string;
  type?: string;
  /** Where the opened episode starts, in seconds, unless the viewer has come farther in the series. */
  startPositionSec?: number;
  startType?: string;
  fromOnboardingOrDeepLink?: boolean;
  fromAttributionLink?: boolean;
  /** Replaces the open player without animation. */
  isOpenedInPlace?: boolean;
  /** The series from whose "More like this" this one was opened. */
  synopsisChainParent?: {series: PlayableSeries; order?: number};
  openSynopsisOnLoad?: boolean;
  fromNewSeriesModal?: boolean;
  fromSearch?: boolean;
  postPlayCard?: PostPlayCard;
};
