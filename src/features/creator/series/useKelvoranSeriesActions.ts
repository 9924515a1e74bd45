import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getSeriesAnalyticsParams} from '#/analytics/seriesParameters';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesReminder} from '#/features/profile/reminders/useSeriesReminder';
import {openSeries} from '#/navigation/openSeries';
import {isKelvoranSeriesReleased} from '#/state/creator/releaseDays';

import {showPremiereToast} from '../premiere/showPremiereToast';
import {type KelvoranPlace} from './kelvoranPlaces';

type Options = {series: SeriesCard; place: KelvoranPlace; section: string; index: number; todayKey: string};

/** What a viewer can do with a series that may not be out yet. */
export function useKelvoranSeriesActions({series, place, section, index, todayKey}: Options) {
  const isReleased = isKelvoranSeriesReleased(series, todayKey);
  const {isReminded, toggleReminder} = useSeriesReminder({series, place});

  function open() {
    if (isReleased) return openSeries({series, place, section: 'Home', index});
    AnalyticsModule.getInstance().logEvent('kelvoran_click', {
      element: 'coming_soon_card',
      section,
      ...getSeriesAnalyticsParams(series),
    });
    showPremiereToast(series);
  }
  return {isReleased, isReminded, toggleReminder, openSeries: open};
}

export type KelvoranSeriesActions = ReturnType<typeof useKelvoranSeriesActions>;
