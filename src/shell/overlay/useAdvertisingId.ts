import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {selectorIsATTRequested, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {setMobileAdId} from '#/state/profile/userSlice';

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
