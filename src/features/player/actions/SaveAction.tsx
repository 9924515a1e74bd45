import {useTranslation} from 'react-i18next';

import {SavedActiveIcon} from '#/assets/icons/SavedActiveIcon';
import {SavedInactiveIcon} from '#/assets/icons/SavedInactiveIcon';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {toggleSaved} from '#/features/library/myList/toggleSaved';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {addSaveTooltipDismissedSeries} from '#/state/library/savedSlice';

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
export function SaveAction({series, source, findPlace, toastTopOffset}: Props) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const isSaved = useAppSelector(state => selectorIsSeriesSaved(state, series.videoId));

  function toggle() {
    if (isSaved) return toggleSaved(series, {source});
    toggleSaved(series, {place: findPlace?.() ?? source, option: 'user'}, {toastTopOffset});
    // Whoever knows the way needs no invitation, should the series leave the list again.
    dispatch(addSaveTooltipDismissedSeries(series.videoId));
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
