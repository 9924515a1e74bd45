import {actorShape} from '../records/ActorRecord';
import {attributionShape} from '../records/AttributionDocument';
import {episodeShape} from '../records/EpisodeRecord';
import {acceptedLegalDocShape} from '../records/LegalDocs';
import {clipShape} from '../records/RecommendedSeries';
import {likedSeriesShape, savedSeriesShape} from '../records/SavedSeriesEntry';
import {sectionDataShape} from '../records/SectionData';
import {sectionItemShape} from '../records/SectionItem';
import {localizationShape, seriesShape} from '../records/SeriesRecord';
import {tagShape} from '../records/TagRecord';
import {topChartShape} from '../records/TopChart';
import {signInHistoryShape, userShape} from '../records/UserDocument';
import {watchHistoryEpisodeShape, watchHistoryShape} from '../records/WatchHistoryEntry';
import {type AnyShape, listOf, recordOf, text} from './Shape';

/** By the names of the collections on the way to a document. The viewer's own documents need no field: none is left out. */
const collectionShapes: Partial<Record<string, AnyShape>> = {
  actors: actorShape,
  'continueWatching/series': watchHistoryShape,
  'continueWatching/series/episodes': watchHistoryEpisodeShape,
  explorePromoVideos: {promoVideos: listOf(recordOf(clipShape))},
  mainScreen: {lang: text},
  'mainScreen/sectionsData': sectionDataShape,
  'mainScreen/sectionsData/data': sectionItemShape,
  'nextGenSection/data': topChartShape,
  series: seriesShape,
  'series/additionalEpisodes': episodeShape,
  'series/alternativeEpisodes': episodeShape,
  'series/episodes': episodeShape,
  'series/horizontalEpisodes': episodeShape,
  'series/localization': localizationShape,
  tags: tagShape,
  'topCharts/data': topChartShape,
  users: userShape,
  'users/appAttribution': attributionShape,
  'users/docs': acceptedLegalDocShape,
  'users/likedSeries': likedSeriesShape,
  'users/metadata': signInHistoryShape,
  'users/savedSeries': savedSeriesShape,
};

export const getShape = (documentPath: string) =>
  collectionShapes[
    documentPath
      .split('/')
      .filter((_, index) => index % 2 === 0)
      .join('/')
  ];
