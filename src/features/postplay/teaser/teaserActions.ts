import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {
  isQaExperimentAssignment,
  logExperimentAssigned,
  toIsoSeconds,
} from '#/analytics/experiments/logExperimentAssigned';
import {EANALYTICS_USER_ATTRIBUTES} from '#/core/constants/enumerations/EANALYTICS_USER_ATTRIBUTES';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {
  EExclusiveTeaserGroup,
  type ExclusiveTeaserRecord,
  type ExclusiveTeaserRelease,
} from '#/core/records/ExclusiveTeaserRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {createRequest, RequestRefused} from '#/core/store/createRequest';
import {defineRequest} from '#/core/store/defineRequest';
import {
  APP_ATTRIBUTION_COLLECTION,
  APP_ATTRIBUTION_DOC_ID,
} from '#/features/identity/account/attributionDocument';
import {authService} from '#/platform/services';
import {
  setExclusiveTeaser,
  setExclusiveTeaserRelease,
  updateExclusiveTeaserRelease,
} from '#/state/catalogue/exclusiveTeaserSlice';
import {selectorIsTestConfig} from '#/state/qa/cheatsSelectors';

import {getWholeServerNow, selectFinaleDecision} from './teaserSelectors';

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
  {errorId: ErrorIds.exclusiveTeaserSaveFailed, retries: false},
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
  AnalyticsModule.getInstance().setUserProperty(
    EANALYTICS_USER_ATTRIBUTES.TEASER_TEST_GROUP,
    group === EExclusiveTeaserGroup.Test ? 'B' : 'A',
  );
  void dispatch(saveExclusiveTeaser(assignment));
}

/** The last episode is over: the wait for the series' continuation may begin. */
export function startExclusiveTeaser(seriesId: string) {
  const {group, release} = selectFinaleDecision(getState(), seriesId);
  if (group) assign(group, seriesId, getWholeServerNow(getState()));
  if (!release) return;
  dispatch(setExclusiveTeaserRelease({seriesId, release}));
  void dispatch(saveExclusiveTeaser({releases: {[seriesId]: release}}));
}

/** The viewer has seen the teaser, wants to be reminded, or has opened what it promised. */
export function markExclusiveTeaser(seriesId: string, mark: 'shownAt' | 'remindedAt' | 'openedAt') {
  const changes = {[mark]: getWholeServerNow(getState())};
  dispatch(updateExclusiveTeaserRelease({seriesId, changes}));
  void dispatch(saveExclusiveTeaser({releases: {[seriesId]: changes}}));
}
