import {useEffect} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {appAnalytics, attributionBridge} from '#/platform/services';
import {selectorHasOptedOutOfSaleOrSharing} from '#/state/profile/userSelectors';

/** Advertising partners learn nothing of viewers who don't want them to. */
export function useSharingChoice() {
  const isOptedOut = useAppSelector(selectorHasOptedOutOfSaleOrSharing);
  useEffect(() => {
    attributionBridge.stop(isOptedOut);
    appAnalytics.setAdvertisingConsent(!isOptedOut).catch(() => undefined);
  }, [isOptedOut]);
}
