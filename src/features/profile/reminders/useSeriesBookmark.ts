import {useTranslation} from 'react-i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {actionSavedSeries} from '#/features/library/myList/actionSavedSeries';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

type Options = {
  series?: Pick<SeriesRecord, 'videoId' | 'name'>;
  place: string;
  /** What both events say in place of "user", which stands for the viewer's own choice. */
  option?: string;
  disableMyListTooltip?: boolean;
};

/** For a button on a card that puts its series on My List, or takes it away. */
export function useSeriesBookmark({series, place, option, disableMyListTooltip}: Options) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const seriesId = series?.videoId ?? '';
  const isSaved = useAppSelector(state => selectorIsSeriesSaved(state, seriesId));
  const userId = useAppSelector(selectorUser)?.userId;

  function toggleBookmark() {
    if (!seriesId || !userId) return;
    const said = option ?? (isSaved ? undefined : 'user');
    AnalyticsModule.getInstance().logEvent(isSaved ? 'series_remove_favourite' : 'series_add_favourite', {
      series_id: seriesId,
      series_name: series?.name,
      ...(said && {option: said}),
      place,
    });
    void dispatch(
      actionSavedSeries({
        isDelete: isSaved,
        id: seriesId,
        userId,
        disableMyListTooltip,
        toastTopOffset: 60,
        toastSubtitle: t('addedToMyListToastSubtitle'),
      }),
    );
  }
  return {isSaved, toggleBookmark};
}
