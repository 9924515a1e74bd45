import {
  isQaExperimentAssignment,
  logExperimentAssigned,
  toIsoSeconds,
} from '#/analytics/experiments/logExperimentAssigned';
import {
  getExclusiveTeaserSeries,
  isExclusiveTeaserTestArm,
} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type ExclusiveTeaserRecord, type ExclusiveTeaserRelease} from '#/core/records/ExclusiveTeaserRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {createRequest, RequestRefused} from '#/core/store/createRequest';
import {defineRequest} from '#/core/store/defineRequest';
import {selectorIsShouldShowAlternativeEpisodes} from '#/features/catalogue/series/alternativeEpisodes';
import {
  APP_ATTRIBUTION_COLLECTION,
  APP_ATTRIBUTION_DOC_ID,
} from '#/features/identity/account/attributionDocument';
import {authService} from '#/platform/services';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {getServerNow} from '#/state/app/getServerNow';
import {
  selectorExclusiveTeaser,
  selectorIsExclusiveTeaserAccountRestored,
} from '#/state/catalogue/exclusiveTeaserSelectors';
import {
  setExclusiveTeaser,
  setExclusiveTeaserRelease,
  updateExclusiveTeaserRelease,
} from '#/state/catalogue/exclusiveTeaserSlice';
import {selectorIsTestConfig} from '#/state/qa/cheatsSelectors';

import {decideFinale} from './teaserRules';

type Changes = Partial<Omit<ExclusiveTeaserRecord, 'releases'>> & {
  releases?: Record<string, Partial<ExclusiveTeaserRelease>>;
};

/** Into the account, beside what other devices have written there. */
const saveExclusiveTeaser = createRequest(
  defineRequest<Changes>('exclusiveTeaser/save'),
  async exclusiveTeaser => {
    const user = authService.currentUser();
    if (!user) throw new RequestRefused('No auth user');
    await FirestoreService.actionBatchInnerDocuments('users', user.uid, APP_ATTRIBUTION_COLLECTION, [
      {id: APP_ATTRIBUTION_DOC_ID, data: {exclusiveTeaser}, isMerge: true},
    ]);
  },
  {errorId: ErrorIds.exclusiveTeaserSaveFailed},
);

function assign(group: ExclusiveTeaserRecord['group'], seriesId: string, assignedAt: number) {
  const assignment = {group, assignedAt, assignedSeriesId: seriesId};
  dispatch(setExclusiveTeaser({...assignment, releases: {}}));
  logExperimentAssigned(
    'exclusive_teaser',
    {
      variationId: group,
      assignedAt: toIsoSeconds(assignedAt),
      isQa: isQaExperimentAssignment(selectorIsTestConfig(getState())),
    },
    {series_id: seriesId},
  );
  void dispatch(saveExclusiveTeaser(assignment));
}

/** The last episode is over: the wait for the series' continuation may begin. */
export function startExclusiveTeaser({videoId}: Pick<SeriesRecord, 'videoId'>) {
  const state = getState();
  if (!selectorIsRemoteConfigInit(state)) return;
  const now = getServerNow(state);
  const {group, release} = decideFinale({
    teaser: selectorExclusiveTeaser(state),
    seriesId: videoId,
    isContinued:
      getExclusiveTeaserSeries().some(({seriesId}) => seriesId === videoId) &&
      !selectorIsShouldShowAlternativeEpisodes(state, videoId),
    isTestArm: isExclusiveTeaserTestArm(),
    isAccountRestored: selectorIsExclusiveTeaserAccountRestored(state),
    now,
  });
  if (group) assign(group, videoId, now);
  if (!release) return;
  dispatch(setExclusiveTeaserRelease({seriesId: videoId, release}));
  void dispatch(saveExclusiveTeaser({releases: {[videoId]: release}}));
}

/** The viewer has seen the teaser, wants to be reminded, or has opened what it promised. */
export function markExclusiveTeaser(seriesId: string, mark: 'shownAt' | 'remindedAt' | 'openedAt') {
  const changes = {[mark]: getServerNow(getState())};
  dispatch(updateExclusiveTeaserRelease({seriesId, changes}));
  void dispatch(saveExclusiveTeaser({releases: {[seriesId]: changes}}));
}
