import {useTranslation} from 'react-i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {SavedActiveIcon} from '#/assets/icons/SavedActiveIcon';
import {SavedInactiveIcon} from '#/assets/icons/SavedInactiveIcon';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {actionSavedSeries} from '#/features/library/myList/actionSavedSeries';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {addSaveTooltipDismissedSeries} from '#/state/library/savedSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {ActionButton} from './ActionButton';

type Props = {
  series: SeriesRecord;
  /** The player, as events name it. */
  source: string;
  /** What has moved the viewer to save the series, in place of the source. */
  findPlace?: () => string;
  toastTopOffset: number;
};

/** Puts the series on My List, or takes it away. */
export function SaveAction({
  series: {videoId, name},
  source,
  findPlace = () => source,
  toastTopOffset,
}: Props) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectorUser)?.userId;
  const isSaved = useAppSelector(state => selectorIsSeriesSaved(state, videoId));

  function toggle() {
    const analytics = AnalyticsModule.getInstance();
    const names = {series_id: videoId, series_name: name};
    if (isSaved) {
      analytics.logEvent('series_remove_favourite', {...names, source});
    } else {
      const place = findPlace();
      analytics.logEvent('series_add_favourite', {...names, place, option: 'user'});
      // Whoever knows the way needs no invitation, should the series leave the list again.
      dispatch(addSaveTooltipDismissedSeries(videoId));
    }
    if (userId) void dispatch(actionSavedSeries({isDelete: isSaved, id: videoId, userId, toastTopOffset}));
  }
  return (
    <ActionButton
      testID={isSaved ? 'player_action_save_active' : 'player_action_save_inactive'}
      Icon={isSaved ? SavedActiveIcon : SavedInactiveIcon}
      label={t('myList')}
      onPress={toggle}
    />
  );
}
