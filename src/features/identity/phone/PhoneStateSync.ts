import {useEffect, useRef} from 'react';

import {isPhoneNumberCollectionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsReqComplete} from '#/state/app/appSelectors';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {fetchPhoneState} from './phoneRequests';

/** A number may have been linked on another device: it is asked for once for each signed-in account. */
export function PhoneStateSync() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state =>
    selectorLoggedIn(state) && selectorIsReqComplete(state) ? selectorUser(state)?.userId : undefined,
  );
  const isLoggedIn = useAppSelector(selectorLoggedIn);
  const askedFor = useRef<string>(undefined);

  useEffect(() => {
    if (!isLoggedIn) askedFor.current = undefined;
    if (!userId || userId === askedFor.current || !isPhoneNumberCollectionEnabled()) return;
    askedFor.current = userId;
    void dispatch(fetchPhoneState());
  }, [dispatch, isLoggedIn, userId]);
  return null;
}
