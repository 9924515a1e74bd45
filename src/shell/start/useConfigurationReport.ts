import {useEffect, useRef} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {onLateRemoteConfig} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {
  selectorIsAllAppStartPermissionsRequested,
  selectorIsAllServicesInitialized,
  selectorIsMessagingSettled,
} from '#/state/app/appSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {selectorIsChooseTimeFlowShown} from '#/state/qa/cheatsSelectors';

import {reportConfiguration} from './reportConfiguration';

const isDue = (state: RootState) =>
  selectorIsAllServicesInitialized(state) &&
  selectorIsAllAppStartPermissionsRequested(state) &&
  !selectorIsChooseTimeFlowShown(state) &&
  selectorIsMessagingSettled(state);

/** Reports once for each viewer, when everybody who wants to know has started, and with it the first tab. */
export function useConfigurationReport() {
  const userId = useAppSelector(selectorUser)?.userId;
  const canReport = useAppSelector(isDue);
  const reportedFor = useRef<string>(undefined);
  useEffect(() => {
    if (!canReport || !userId || reportedFor.current === userId) return;
    reportedFor.current = userId;
    reportConfiguration();
    reportFirstTab();
  }, [canReport, userId]);
  // A start that went on without the server's configuration has reported another one, if there was a viewer.
  const hasReported = canReport && Boolean(userId);
  useEffect(() => (hasReported ? onLateRemoteConfig(reportConfiguration) : undefined), [hasReported]);
}

function reportFirstTab() {
  const parameters = {place: 'Home', id: 'Home', isUpdate: 'false'};
  AnalyticsModule.getInstance().logEvent('section_shown', parameters);
}
