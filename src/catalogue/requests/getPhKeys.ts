/*
 * Reads an object of keys from remote config, where it is kept as JSON text.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {remoteConfigService} from '#/platform/services';

import {getPhKeysRequest, type PhKeys} from '../state/seriesRequests';

export const getPhKeys = createRequest(
  getPhKeysRequest,
  () => {
    // An empty value becomes an empty object, since JSON.parse throws on an empty string.
    const configured = remoteConfigService.getValue('ph_keys').asString() || '{}';
    return (JSON.parse(configured) as PhKeys | null) ?? {};
  },
  {errorId: ErrorIds.seriesFetchPhKeysFailed},
);
