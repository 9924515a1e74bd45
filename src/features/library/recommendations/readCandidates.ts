import {ErrorIds} from '#/core/constants/ErrorIds';
import {type RecommendedSeries, type RecommendedSeriesInfo} from '#/core/records/RecommendedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type RootState} from '#/core/store/RootState';
import {isDocumentId} from '#/features/attribution/links/isDocumentId';
import {readSeriesByIds} from '#/features/catalogue/series/readSeriesByIds';
import {selectorOrderedTagsByIds} from '#/features/catalogue/tags/visibleTags';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {findEpisodeToPlay} from './findEpisodeToPlay';
import {isOffered} from './isOffered';
import {isPreviewCreativesOn} from './isPreviewCreativesOn';
import {readPreviewCreative} from './previewCreatives';
import {sortLike} from './sortLike';

const MAX_TAGS = 2;

/** Reads the series themselves, with what a recommendation carries besides. */
export async function readCandidates(
  candidates: readonly RecommendedSeriesInfo[],
  state: RootState,
  findClip = findPreview,
): Promise<RecommendedSeries[]> {
  crashReporter.log(ErrorIds.recommendedSeriesGetSeriesLog);
  const ids = candidates.map(({id}) => id).filter(isDocumentId);
  const found = await readSeriesByIds(ids, selectorLanguage(state));
  const series = sortLike(found.filter(isOffered), ids, ({id}) => id);
  const withClips = await Promise.all(
    series.map(async one => ({
      ...one,
      tagsDetailed: selectorOrderedTagsByIds(state, one.tags?.slice(0, MAX_TAGS)),
      episodeToPlay: await findClip(one, candidates.find(({id}) => id === one.id)?.position ?? null, state),
    })),
  );
  return withClips.filter(({episodeToPlay}) => episodeToPlay);
}

const findPreview = async ({videoId}: SeriesRecord, position: number | null, state: RootState) =>
  isPreviewCreativesOn(state)
    ? ((await readPreviewCreative(videoId)) ?? findEpisodeToPlay(videoId, 1))
    : findEpisodeToPlay(videoId, position);
