import {useEffect, useRef, useSyncExternalStore} from 'react';

import {isPhoneNumberCollectionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {sendHttpRequest} from '#/platform/http/httpClient';
import {authService} from '#/platform/services';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorCountry, selectorRegion} from '#/state/profile/userSelectors';
import {setCountry, setRegion} from '#/state/profile/userSlice';

type DetectedPlace = {country?: unknown; region?: unknown};

const followUser = (onChange: () => void) => authService.onAuthStateChanged(onChange);
const readUserId = () => authService.currentUser()?.uid;

async function detectPlace() {
  const token = await getIdTokenWithTimeout();
  if (!token) throw new Error('Country detection: no user');
  const response = await sendHttpRequest({
    url: AppConstants.COUNTRY_DETECTION_ENDPOINT,
    headers: {Authorization: `Bearer ${token}`, 'Content-Type': 'application/json'},
    timeoutMs: 10 * ONE_SECOND_IN_MS,
  });
  if (!response.ok) throw new Error(`Country detection: status ${response.status}`);
  return response.json<DetectedPlace>();
}

/** Asks once where the viewer is, when something needs it that isn't known yet. */
export function useDetectCountry() {
  const dispatch = useAppDispatch();
  const userId = useSyncExternalStore(followUser, readUserId);
  const country = useAppSelector(selectorCountry);
  const region = useAppSelector(selectorRegion);
  const isRemoteConfigInit = useAppSelector(selectorIsRemoteConfigInit);
  const isAsked = useRef(false);

  useEffect(() => {
    const needsCountry = !country && !appLaunchParamsUtils.country;
    // An empty region is known: there is none.
    const needsRegion = region === null && isRemoteConfigInit && isPhoneNumberCollectionEnabled();
    if (!userId || isAsked.current || !(needsCountry || needsRegion)) return;
    isAsked.current = true;

    function keep(place: DetectedPlace) {
      if (typeof place.country === 'string' && place.country && !appLaunchParamsUtils.country) {
        dispatch(setCountry(place.country));
      }
      if (place.region !== undefined) {
        dispatch(setRegion(typeof place.region === 'string' ? place.region.toUpperCase() : ''));
      }
    }
    detectPlace()
      .then(keep)
      .catch(error => crashReporter.recordError(error, ErrorIds.useDetectCountryFailed));
  }, [country, dispatch, isRemoteConfigInit, region, userId]);
}
