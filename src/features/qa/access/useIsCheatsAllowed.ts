import {useState} from 'react';

import {getWhiteListedDevices} from '#/analytics/remoteConfig/remoteConfigGetters';
import {getIsInstrumentationBuild} from '#/core/device/buildType';
import {type RootState} from '#/core/store/RootState';
import {useAppSelector} from '#/core/store/hooks';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorMobileAdId, selectorUser} from '#/state/profile/userSelectors';

/** What a device says whose viewer has switched advertising identification off: it stands for nobody. */
const NO_AD_ID = '00000000-0000-0000-0000-000000000000';

/** The list may come late, after the start has gone on without it: it is read anew with each change of the state. */
function selectIsListed(state: RootState) {
  if (!selectorIsRemoteConfigInit(state)) return false;
  const mobileAdId = selectorMobileAdId(state);
  const own = [selectorUser(state)?.userId, mobileAdId === NO_AD_ID ? undefined : mobileAdId];
  return getWhiteListedDevices().some(({id}) => id !== '' && own.includes(id));
}

/** Whether this viewer or this device may use the testers' tools. */
export function useIsCheatsAllowed() {
  const [isInstrumentationBuild] = useState(getIsInstrumentationBuild);
  const isListed = useAppSelector(selectIsListed);
  return isInstrumentationBuild || isListed;
}
