/*
 * Reads the query of the link that launched the app and of links that arrive while it runs. In the
 * running app `offline` switches the forced offline mode, and a tester's link turns on the tester
 * menu. The launch link leaves `offline` unread, but a tester's one also sets two flags about
 * choosing the time.
 */
import {useEffect} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {AppConstants} from '#/core/constants/AppConstants';
import {setForcedOffline} from '#/core/network/forcedOffline';
import {dispatch, getState} from '#/core/store/appStore';
import {links} from '#/platform/links/links';
import {readQuery} from '#/platform/links/readQuery';
import {selectorIsTestConfig} from '#/state/qa/cheatsSelectors';
import {
  setCheatsEnabled,
  setIsChooseTimeFlowShown,
  setUseServerTimeModalVisible,
} from '#/state/qa/cheatsSlice';

const setIsTester = (isTester: boolean) =>
  AnalyticsModule.getInstance().setUserProperty('is_tester', isTester);

/** Whether the link opens the tester menu. Without a code in the settings none does. */
const isTestersLink = ({id}: Record<string, string>) =>
  AppConstants.TESTER_ACCESS_CODE !== '' && id === AppConstants.TESTER_ACCESS_CODE;

function turnOnTesterMenu() {
  setIsTester(true);
  dispatch(setCheatsEnabled(true));
}

function handleLaunchLink(url: string | null) {
  if (!url || !isTestersLink(readQuery(url))) return;
  turnOnTesterMenu();
  dispatch(setIsChooseTimeFlowShown(true));
  dispatch(setUseServerTimeModalVisible(true));
}

function handleLink(url: string) {
  const query = readQuery(url);
  // Another value, or none, leaves the mode as it is.
  if (query.offline === 'on') setForcedOffline(true);
  if (query.offline === 'off') setForcedOffline(false);
  if (isTestersLink(query)) turnOnTesterMenu();
}

/** Reads what testers put into links. What a link means to viewers is attribution's business. */
export function useDeepLinkListener() {
  useEffect(() => {
    // Comes before the links are read: run later, it could overwrite the `true` that a tester's
    // link has set.
    setIsTester(selectorIsTestConfig(getState()));
    // A launch link that can't be read is treated like none.
    links.initialUrl().then(handleLaunchLink, () => undefined);
    // What `subscribe` returns serves as the effect's cleanup, so listening ends when the
    // component unmounts.
    return links.subscribe(handleLink);
  }, []);
}
