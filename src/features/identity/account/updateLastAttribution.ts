import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {md5Hex} from '#/core/digests/md5Hex';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {increment} from '#/platform/documents/fieldValues';
import {setting} from '#/platform/settings/settings';
import {type LastAttribution, updateLastAttributionRequest} from '#/state/profile/userRequests';
import {selectorUser} from '#/state/profile/userSelectors';
import {setIsRetargeting} from '#/state/profile/userSlice';

/** Media sources that bring nobody back by a campaign. */
const EXCLUDED_MEDIA_SOURCES = setting('RETARGETING_EXCLUDED_MEDIA_SOURCES', 'organic').split(',');

/** The order of the fields is part of the fingerprint. */
const fingerprintOf = ({af_ad, af_ad_id, af_adset, af_adset_id, media_source, campaign}: LastAttribution) =>
  md5Hex(JSON.stringify({af_ad, af_ad_id, af_adset, af_adset_id, media_source, campaign}));

/** Keeps with the account what brought the viewer last, and counts the returns by another campaign. */
export const updateLastAttribution = createRequest(
  updateLastAttributionRequest,
  async ({attributionData}, {dispatch, getState}) => {
    const {userId, lastAttributionHash, retargetingCount = 0} = selectorUser(getState()) ?? {};
    const attributionHash = fingerprintOf(attributionData);
    if (!userId || attributionHash === lastAttributionHash) return undefined;
    if (!lastAttributionHash) {
      await FirestoreService.actionDocument('users', userId, {lastAttributionHash: attributionHash});
      return {attributionHash};
    }

    const {media_source: mediaSource} = attributionData;
    if (!mediaSource || EXCLUDED_MEDIA_SOURCES.includes(mediaSource)) return undefined;
    await FirestoreService.actionDocument('users', userId, {
      lastAttributionHash: attributionHash,
      retargetingCount: increment(1),
    });
    const count = retargetingCount + 1;
    AnalyticsModule.getInstance().setUserProperty('retargeting_count', String(count));
    dispatch(setIsRetargeting(true));
    return {attributionHash, retargetingCount: count};
  },
  {errorId: ErrorIds.updateUserLastAttributiontFailed, retries: false},
);
