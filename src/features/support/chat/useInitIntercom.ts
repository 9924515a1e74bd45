import {useEffect, useRef} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {useAppSelector} from '#/core/store/hooks';
import {useTopFiveWatchedSeriesProgress} from '#/features/library/history/useTopFiveWatchedSeriesProgress';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {supportChat} from '#/platform/services';
import {selectorIsIntercomInitialized, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {selectorCountry, selectorUser} from '#/state/profile/userSelectors';

import {syncSupportChat} from './chatSession';

const LONGEST_ATTRIBUTE = 255;

/** The messenger refuses longer values. */
export const trimWatchHistoryProgressForIntercom = (text: string) => text.slice(0, LONGEST_ATTRIBUTE);

const setAttribute = (name: string, value: string) =>
  supportChat
    .updateUser({customAttributes: {[name]: value}})
    .catch(error => crashReporter.recordError(error, ErrorIds.useInitIntercomUpdateAttributesFailed));

/** Keeps the support chat ready for the viewer, and its agents informed. */
export function useInitIntercom() {
  const user = useAppSelector(selectorUser);
  const isRemoteConfigInit = useAppSelector(selectorIsRemoteConfigInit);
  const isStarted = useAppSelector(selectorIsIntercomInitialized);
  const country = useAppSelector(selectorCountry);
  const {topWatchedSeriesProgressString: progress} = useTopFiveWatchedSeriesProgress();
  const userId = user?.userId;
  /** Whose progress went where: once for each viewer. */
  const told = useRef<{support?: string; analytics?: string}>({});

  useEffect(() => void syncSupportChat(), [user, isRemoteConfigInit, isStarted]);

  useEffect(() => {
    if (isStarted && country) void setAttribute('Custom country', country);
  }, [country, isStarted]);

  useEffect(() => {
    if (!progress || !userId) return;
    if (told.current.analytics !== userId) {
      told.current.analytics = userId;
      AnalyticsModule.getInstance().setUserProperty('watch_history_progress', progress);
    }
    if (isStarted && told.current.support !== userId) {
      told.current.support = userId;
      void setAttribute('Watch history progress', trimWatchHistoryProgressForIntercom(progress));
    }
  }, [isStarted, progress, userId]);
}
