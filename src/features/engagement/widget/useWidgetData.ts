import {useEffect, useRef} from 'react';
import {createSelector} from '@reduxjs/toolkit';
import {useTranslation} from 'react-i18next';

import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {widgetBridge, type WidgetData} from '#/platform/widget/widgetBridge';
import {selectorIsAllServicesInitialized, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {
  selectorComingSoonSeries,
  selectorEarlyAccessComingSoonSeries,
  selectorExclusiveSeries,
  selectorGoldExclusiveSeries,
  selectorHomeScreenLang,
  selectorProdReleasedSeries,
} from '#/state/home/mainScreenSelectors';
import {selectorWatchHistoryIdsObject} from '#/state/library/watchHistorySelectors';
import {selectorServerTimeStamp} from '#/state/rewards/rewardsSelectors';
import {toCapitals} from '#/ui/format/toCapitals';

import {getWidgetConfig} from './getWidgetConfig';
import {getPremiereWidgetData, getRecommendationWidgetData} from './widgetSeries';

const MIN_LIKES = 400_000;
const TOP_FALLBACK_COUNT = 5;

/** Computed when a list or the server's time changes, which it does at midnight too. */
const selectSeriesToShow = createSelector(
  [
    selectorEarlyAccessComingSoonSeries,
    selectorProdReleasedSeries,
    selectorComingSoonSeries,
    selectorGoldExclusiveSeries,
    selectorExclusiveSeries,
    selectorHomeScreenLang,
    (state: RootState) => state.Series.seriesById,
    selectorWatchHistoryIdsObject,
    selectorServerTimeStamp,
  ],
  (earlyAccess, released, comingSoon, gold, exclusives, homeScreenLang, seriesById, history, serverTime) =>
    getPremiereWidgetData({
      comingSoonSeries: earlyAccess,
      releasedSeries: released,
      rawComingSoonSeries: comingSoon,
      homeScreenLang,
      now: serverTime ?? clock.now(),
    }) ??
    getRecommendationWidgetData({
      allSeriesById: seriesById,
      watchHistoryMap: history,
      goldExclusiveSeries: gold,
      exclusiveSeries: exclusives?.data ?? [],
      homeScreenLang,
      minLikes: MIN_LIKES,
      topFallbackCount: TOP_FALLBACK_COUNT,
      day: new Date(clock.now()),
    }),
);

type Texts = (key: 'newReleaseSoon' | 'forYou' | 'outNow' | 'watch' | 'play' | 'premiere') => string;

function addTexts(series: NonNullable<ReturnType<typeof selectSeriesToShow>>, t: Texts): WidgetData {
  if (series.type === 'recommendation')
    return {...series, labelText: toCapitals(t('forYou')), buttonText: `${t('play')} ▶`};
  return {
    ...series,
    labelText: toCapitals(t('newReleaseSoon')),
    labelTextReleased: toCapitals(t('outNow')),
    buttonText: `${t('watch')} ▶`,
    badgeText: `⬤ ${toCapitals(t('premiere'))}`,
  };
}

/** Keeps the widget on the device's home screen filled with one series. */
export function useWidgetData() {
  const {t} = useTranslation();
  const isEnabled = useAppSelector(state => getWidgetConfig(state).enableWidget);
  const isReady = useAppSelector(selectorIsAllServicesInitialized) && widgetBridge !== undefined;
  const series = useAppSelector(state => (isReady && isEnabled ? selectSeriesToShow(state) : undefined));
  const language = useAppSelector(selectorHomeScreenLang);
  const sentKey = useRef<string>(undefined);

  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);
  useEffect(() => {
    if (!isConfigured) return;
    widgetBridge
      ?.setWidgetProviderEnabled?.(isEnabled)
      .catch(error => crashReporter.recordError(error, 'widget/setWidgetProviderEnabledFailed'));
  }, [isConfigured, isEnabled]);

  useEffect(() => {
    if (!isReady) return;
    if (!isEnabled) {
      if (sentKey.current) widgetBridge?.clearWidgetData().catch(() => undefined);
      sentKey.current = undefined;
      return;
    }
    if (!series) return;
    const isReleased = series.type === 'premiere' && series.isReleased;
    const key = [series.type, series.seriesId, isReleased, language].join(':');
    if (sentKey.current === key) return;
    sentKey.current = key;
    widgetBridge?.updateWidgetData(addTexts(series, t)).catch(error => {
      crashReporter.recordError(error, 'widget/updateWidgetDataFailed');
      // The next change of any kind tries again.
      if (sentKey.current === key) sentKey.current = undefined;
    });
  }, [isEnabled, isReady, language, series, t]);
}
