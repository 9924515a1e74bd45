import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {USER_PROPERTIES} from '#/analytics/USER_PROPERTIES';
import {withoutCredentials} from '#/analytics/withoutCredentials';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {getState} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {
  selectorAppsFlyerUID,
  selectorHasOptedOutOfSaleOrSharing,
  selectorIsOrganic,
} from '#/state/profile/userSelectors';

import {tryAppsflyerFetcher} from '../clickLookup/appsflyerFetcher';
import {readLaunchLateAttribution} from '../native/launchAttribution';
import {postAttributionRequest} from '../postAttributionRequest';
import {allowAttributionRequest} from './attributionRequests';
import {attributeUser, isUtilityLink, type LateAttributionRecord} from './attributeUser';

const TIMEOUT_MS = 30 * ONE_SECOND_IN_MS;

/**
 * Asks whether a viewer who seemed to come by themselves was brought by a campaign. Called when they leave
 * onboarding. Never fails.
 */
export async function handleAdditionalAttribution() {
  try {
    const given = readLaunchLateAttribution();
    if (given) {
      apply({...given, data: given});
      return;
    }
    const onAnswer = allowAttributionRequest();
    void tryAppsflyerFetcher();
    const state = getState();
    if (!onAnswer || !selectorIsOrganic(state) || selectorHasOptedOutOfSaleOrSharing(state)) return;
    const {data} = await postAttributionRequest<{data?: LateAttributionRecord | null}>(
      AppConstants.LATE_ATTRIBUTION_ENDPOINT,
      {appsflyer_id: selectorAppsFlyerUID(state)},
      TIMEOUT_MS,
    );
    onAnswer();
    if (data && Object.keys(data).length) apply(data);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useAdditionalAttributionFailed);
  }
}

function apply(record: LateAttributionRecord) {
  if (isUtilityLink(record)) return;
  const text = JSON.stringify(withoutCredentials(record));
  AnalyticsModule.getInstance().setUserProperty(USER_PROPERTIES.LATE_ATTRIBUTED_DATA, text);
  attributeUser(record);
}
