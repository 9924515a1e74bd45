import {onboardingPersonalizationData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {type RootState} from '#/core/store/RootState';
import {readPopularSeries} from '#/features/catalogue/series/readPopularSeries';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {
  getOnboardingLateAttributionSeriesRequest,
  getPersonalCollectionOnboardingSeriesRequest,
  getRecommendedOnboardingSeriesRequest,
} from '#/state/library/recommendedSeriesRequests';

import {findExcerpt} from './findEpisodeToPlay';
import {readCandidates} from './readCandidates';

const READ_SERIES = 10;
const OFFERED_SERIES = 7;

/** Each with the clip by which a new viewer chooses. */
async function readPicks(ids: readonly string[], state: RootState) {
  const candidates = [...new Set(ids)].map(id => ({id, position: null}));
  return withoutRemovedSeries(await readCandidates(candidates, state, findExcerpt));
}

/** What a new viewer is offered first: the series that they picked, others of the kinds they like, popular ones. */
export const getRecommendedOnboardingSeries = createRequest(
  getRecommendedOnboardingSeriesRequest,
  async ({seriesIds, tagsIds, pickForMe}, {getState}) => {
    const language = selectorLanguage(getState());
    const {personalisation, minLikes} = onboardingPersonalizationData();
    const isPersonal = personalisation && !pickForMe;
    const [popular, ofTags] = await Promise.all([
      readPopularSeries(language, READ_SERIES),
      isPersonal && tagsIds.length > 0
        ? readPopularSeries(language, READ_SERIES, [
            {fieldPath: 'tags', opStr: 'array-contains-any', value: tagsIds},
          ])
        : [],
    ]);
    const popularIds = popular.map(({videoId}) => videoId);
    const likedIds = ofTags.filter(({likes = 0}) => likes >= minLikes).map(({videoId}) => videoId);
    const ids = [...(isPersonal ? seriesIds : []), ...likedIds, ...popularIds];
    const series = await readPicks([...new Set(ids)].slice(0, READ_SERIES), getState());
    return series
      .filter(({videoId, likes = 0}) => likes >= minLikes || popularIds.includes(videoId))
      .slice(0, OFFERED_SERIES);
  },
  {errorId: ErrorIds.recommendedSeriesGetRecommendedOnboardingSeriesFailed, retries: true},
);

/** The series that brought the viewer here. */
export const getOnboardingLateAttributionSeries = createRequest(
  getOnboardingLateAttributionSeriesRequest,
  async ({seriesId}, {getState}) => (await readPicks([seriesId], getState()))[0] ?? null,
  {errorId: ErrorIds.recommendedSeriesGetOnboardingLateAttributionSeriesFailed, retries: false},
);

export const getPersonalCollectionOnboardingSeries = createRequest(
  getPersonalCollectionOnboardingSeriesRequest,
  ({seriesIds}, {getState}) => readPicks(seriesIds, getState()),
  {errorId: ErrorIds.recommendedSeriesGetPersonalCollectionOnboardingSeriesFailed, retries: false},
);
