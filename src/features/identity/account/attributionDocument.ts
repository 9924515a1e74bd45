import {getExclusiveTeaserSeries, isNextGenFlowEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type AttributionDocument} from '#/core/records/AttributionDocument';
import {EContentFlow, EContentFlowSource} from '#/core/records/ContentFlowRecord';
import {createRequest, RequestRefused} from '#/core/store/createRequest';
import {defineRequest} from '#/core/store/defineRequest';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {clock} from '#/platform/clock/clock';
import {type Fields} from '#/platform/documents/DocumentDatabase';
import {arrayUnion} from '#/platform/documents/fieldValues';
import {authService, documentDatabase} from '#/platform/services';
import {selectorMarketingSeries} from '#/state/home/mainScreenSelectors';
import {getAppAttributionRequest, setContentFlowRequest} from '#/state/profile/userRequests';
import {selectorAttributionAiSeriesIds, selectorContentFlowState} from '#/state/profile/userSelectors';

/** Other features keep fields of their own in this document: write it merged. */
export const APP_ATTRIBUTION_COLLECTION = 'appAttribution';
export const APP_ATTRIBUTION_DOC_ID = 'attribution';

function requireUserId() {
  const user = authService.currentUser();
  if (!user) throw new RequestRefused('No auth user');
  return user.uid;
}

const mergeIntoDocument = (fields: Fields) =>
  documentDatabase
    .doc(`users/${requireUserId()}/${APP_ATTRIBUTION_COLLECTION}/${APP_ATTRIBUTION_DOC_ID}`)
    .set(fields, {merge: true});

const toContentFlow = (seriesType?: string) =>
  seriesType === AppConstants.AI_SERIES_TYPE ? EContentFlow.AiSeries : EContentFlow.LiveAction;

export const setContentFlow = createRequest(
  setContentFlowRequest,
  flow => mergeIntoDocument({contentFlow: {...flow, cameForAiSeries: flow.cameForAiSeries === true}}),
  {errorId: ErrorIds.userSetContentFlowFailed, retries: false},
);

export const getAppAttribution = createRequest<void, AttributionDocument | null>(
  getAppAttributionRequest,
  async (_, {dispatch, getState}) => {
    const userId = authService.currentUser()?.uid;
    if (!userId || !(isNextGenFlowEnabled() || getExclusiveTeaserSeries().length)) return null;
    const attribution =
      (await FirestoreService.getInnerDocumentById<AttributionDocument>(
        'users',
        userId,
        APP_ATTRIBUTION_COLLECTION,
        APP_ATTRIBUTION_DOC_ID,
      )) ?? {};
    if (isNextGenFlowEnabled()) settleContentFlow(attribution, dispatch, getState());
    return attribution;
  },
  {errorId: ErrorIds.userGetAppAttributionFailed, retries: true},
);

/** A viewer from before content flows gets one; a flow that is newer here than in the document goes there. */
function settleContentFlow(attribution: AttributionDocument, dispatch: AppDispatch, state: RootState) {
  const known = selectorContentFlowState(state);
  if (known) {
    if (known.updatedAt > (attribution.contentFlow?.updatedAt ?? 0)) void dispatch(setContentFlow(known));
    return;
  }
  if (attribution.contentFlow) return;
  const broughtBy = selectorMarketingSeries(state);
  const hasAiSeries = attribution.aiSeriesIds?.length || selectorAttributionAiSeriesIds(state)?.length;
  const flow = broughtBy
    ? toContentFlow(broughtBy.seriesType)
    : hasAiSeries
      ? EContentFlow.AiSeries
      : EContentFlow.LiveAction;
  void dispatch(setContentFlow({flow, source: EContentFlowSource.Migration, updatedAt: clock.now()}));
}

/** The viewer follows the kind of series that links open, unless something else has settled it. */
export const applyLinkContentFlow =
  ({seriesType}: {seriesType?: string}) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const known = selectorContentFlowState(getState());
    const flow = toContentFlow(seriesType);
    const isPinned = known !== null && known.source !== EContentFlowSource.Link;
    if (!isNextGenFlowEnabled() || isPinned || known?.flow === flow) return;
    void dispatch(setContentFlow({flow, source: EContentFlowSource.Link, updatedAt: clock.now()}));
  };

export const addAttributionAiSeries = createRequest(
  defineRequest<{seriesId: string}>('user/addAttributionAiSeries'),
  ({seriesId}) => mergeIntoDocument({aiSeriesIds: arrayUnion(seriesId)}),
  {errorId: ErrorIds.userAddAttributionAiSeriesFailed, retries: false},
);

export const addSearchAiSeries = createRequest(
  defineRequest<{seriesId: string}>('user/addSearchAiSeries'),
  ({seriesId}) => mergeIntoDocument({searchAiSeriesIds: arrayUnion(seriesId)}),
  {errorId: ErrorIds.userAddSearchAiSeriesFailed, retries: false},
);
