import {useEffect} from 'react';

import {selectorIsATTRequested, selectorIsRemoteConfigInit} from '#/app/state/appSelectors';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {setMobileAdId} from '#/profile/state/userSlice';

export function useAdvertisingId() {
  const dispatch = useAppDispatch();
  const canRead = useAppSelector(state => selectorIsRemoteConfigInit(state) && selectorIsATTRequested(state));
  useEffect(() => {
    if (!canRead) return;
    deviceFacts.advertisingId().then(
      id => id && dispatch(setMobileAdId(id)),
      () => undefined,
    );
  }, [canRead, dispatch]);
}
