import {useEffect} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type PendingPlayerRedirect} from '#/core/records/PendingRedirect';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {getSeriesById} from '#/features/catalogue/series/getSeriesById';
import {clock} from '#/platform/clock/clock';
import {selectorIsSplashScreenHidden, selectorPendingPlayerRedirect} from '#/state/app/appSelectors';
import {clearPendingPlayerRedirect, setOnboardingLateAttribution} from '#/state/app/appSlice';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';
import {setOnboardingSeriesId} from '#/state/profile/userSlice';

const startedAt = clock.monotonicNow();

const receiveSeries =
  ({videoId: seriesId, deferred}: PendingPlayerRedirect) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    // Then onboarding gives way at once.
    if (!selectorIsSplashScreenHidden(getState())) return;
    dispatch(clearPendingPlayerRedirect());
    dispatch(setOnboardingLateAttribution({seriesId, deferred}));
    dispatch(setOnboardingSeriesId('onboarding'));
    const end = await dispatch(getSeriesById({seriesId}));
    const series = getSeriesById.fulfilled.match(end) ? end.payload : null;
    AnalyticsModule.getInstance().logEvent('attribution_arrived', {
      value: Math.round((clock.monotonicNow() - startedAt) / 1000),
      series_name: series?.originalName || series?.name,
    });
  };

/** A link's series that comes once the welcome screen is in view waits for the end of onboarding. */
export function useArrivingSeries() {
  const dispatch = useAppDispatch();
  const isOnboarding = useAppSelector(selectorShowOnboarding);
  const redirect = useAppSelector(selectorPendingPlayerRedirect);
  useEffect(() => {
    if (isOnboarding && redirect) void dispatch(receiveSeries(redirect));
  }, [dispatch, isOnboarding, redirect]);
}
