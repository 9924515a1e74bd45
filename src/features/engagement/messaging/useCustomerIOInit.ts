import {useEffect} from 'react';

import {ECUSTOMER_IO_USER_ATTRIBUTES} from '#/core/constants/enumerations/ECUSTOMER_IO_USER_ATTRIBUTES';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {getLocalizationIdForCustomerIO} from '#/core/languages/getLocalizationIdForCustomerIO';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {messaging} from '#/platform/services';
import {
  selectorIsCustomerIOIdentified,
  selectorIsCustomerIOInit,
  selectorIsSplashScreenHidden,
} from '#/state/app/appSelectors';
import {
  setCustomerIOIdentified,
  setIsCustomerIOAllowedToInit,
  setIsCustomerIOInit,
  setIsInAppMessageVisible,
} from '#/state/app/appSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorNotificationToggles, selectorUser} from '#/state/profile/userSelectors';
import {setIsUserInCustomerIO} from '#/state/profile/userSlice';

import {sendMarketingConsent} from './marketingConsent';

/** Others wait for the client only as long as it may still start. */
async function start() {
  if (selectorIsCustomerIOInit(getState())) return;
  dispatch(setIsCustomerIOAllowedToInit(true));
  try {
    await messaging.start(isVisible => dispatch(setIsInAppMessageVisible(isVisible)));
    dispatch(setIsCustomerIOInit(true));
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useCustomerIOInitStartFailed);
    dispatch(setIsCustomerIOAllowedToInit(false));
  }
}

/** The group was drawn for the account that was created here, which may have been left since. */
const selectCrmAbGroup = ({User: {user, crmAbGroup}}: RootState) =>
  crmAbGroup?.userId === user?.userId ? crmAbGroup?.value : undefined;

/** What is off on this device stays off under each account. What is on isn't told: another device may know better. */
function describeMutedPushes() {
  const {newReleases, newsAndUpdates} = selectorNotificationToggles(getState());
  return {
    ...(!newReleases && {[ECUSTOMER_IO_USER_ATTRIBUTES.PUSH_NEW_RELEASES]: false}),
    ...(!newsAndUpdates && {[ECUSTOMER_IO_USER_ATTRIBUTES.PUSH_NEWS_AND_UPDATES]: false}),
  };
}

/** Makes the viewer known to the messaging service. */
export function useCustomerIOInit() {
  const isStarted = useAppSelector(selectorIsCustomerIOInit);
  const isZoneDue = useAppSelector(
    state => selectorIsCustomerIOIdentified(state) && selectorIsSplashScreenHidden(state),
  );
  const {userId, email} = useAppSelector(selectorUser) ?? {};
  const language = useAppSelector(selectorLanguage);
  const crmAbGroup = useAppSelector(selectCrmAbGroup);

  useEffect(() => {
    void start();
  }, []);

  useEffect(() => {
    if (!isStarted || !userId) return;
    let isCurrent = true;
    const traits = {
      [ECUSTOMER_IO_USER_ATTRIBUTES.LOCALIZATION_ID]: getLocalizationIdForCustomerIO(language),
      email: email || null,
      ...(crmAbGroup !== undefined && {[ECUSTOMER_IO_USER_ATTRIBUTES.CRM_AB_GROUP]: crmAbGroup}),
      ...describeMutedPushes(),
    };
    messaging.identify(userId, traits).then(
      () => {
        if (!isCurrent) return;
        dispatch(setCustomerIOIdentified(true));
        dispatch(setIsUserInCustomerIO(true));
        sendMarketingConsent();
      },
      error => crashReporter.recordError(error, ErrorIds.useCustomerIOInitIdentifyFailed),
    );
    return () => {
      isCurrent = false;
      dispatch(setCustomerIOIdentified(false));
    };
  }, [crmAbGroup, email, isStarted, language, userId]);

  // A browser takes long to find the time zone's name. Neither the first picture nor the launch modals wait for it.
  useEffect(() => {
    if (isZoneDue)
      messaging.setProfileAttributes({[ECUSTOMER_IO_USER_ATTRIBUTES.TIMEZONE]: deviceFacts.timeZone()});
  }, [isZoneDue]);
}
