import {forceRefreshRemoteConfig} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {createRequest} from '#/core/store/createRequest';
import {getPhKeys} from '#/features/catalogue/series/getPhKeys';
import {getFinishedEpisodesEvents} from '#/features/identity/account/finishedEpisodesEvents';
import {getSavedSeriesIds} from '#/features/library/myList/getSavedSeriesIds';
import {appAnalytics} from '#/platform/services';
import {selectorUser} from '#/state/profile/userSelectors';
import {toggleConfigModeRequest} from '#/state/qa/cheatsRequests';
import {IS_TESTER_KEY, setIsTestConfig} from '#/state/qa/cheatsSlice';

/** Switches between the configuration of all viewers and the one that its service keeps for testers. */
export const handleToggleConfigMode = createRequest(
  toggleConfigModeRequest,
  async ({isTester}, {dispatch, getState}) => {
    const userId = selectorUser(getState())?.userId;
    // By this property the service tells testers from others.
    await appAnalytics.setUserProperty('is_tester', isTester ? '1' : '0');
    LocalStorage.saveToStorage(IS_TESTER_KEY, isTester ? 1 : 0);
    await forceRefreshRemoteConfig();

    void dispatch(getPhKeys({}));
    if (userId) {
      void dispatch(getFinishedEpisodesEvents({userId}));
      void dispatch(getSavedSeriesIds({userId}));
    }
    dispatch(setIsTestConfig(isTester));
  },
  {retries: false},
);
