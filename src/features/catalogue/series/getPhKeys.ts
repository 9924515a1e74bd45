import {getPhKeysText} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {getPhKeysRequest, type PhKeys} from '#/state/catalogue/seriesRequests';

export const getPhKeys = createRequest(
  getPhKeysRequest,
  () => {
    const configured = getPhKeysText() || '{}';
    return (JSON.parse(configured) as PhKeys | null) ?? {};
  },
  {errorId: ErrorIds.seriesFetchPhKeysFailed, retries: false},
);
