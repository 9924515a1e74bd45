import {useEffect, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsEventNames} from '#/analytics/AnalyticsEventNames';
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {SavedActiveIcon} from '#/assets/icons/SavedActiveIcon';
import {SavedInactiveIcon} from '#/assets/icons/SavedInactiveIcon';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {actionSavedSeries} from '#/features/library/myList/actionSavedSeries';
import {clock} from '#/platform/clock/clock';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {addSaveTooltipDismissedSeries, setSaveTooltipVisible} from '#/state/library/savedSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {ActionButton} from './ActionButton';
import {SaveSeriesTooltip} from './SaveSeriesTooltip';

/** A save this soon after the tooltip counts as its doing. */
const TOOLTIP_WORKS_MS = 10_000;

type Props = {series: SeriesRecord; isTooltipVisible: boolean; withOverlay: boolean};

/** Puts the series on My List, or takes it away. */
export function SaveAction({series: {videoId, name}, isTooltipVisible, withOverlay}: Props) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {top} = useSafeAreaInsets();
  const userId = useAppSelector(selectorUser)?.userId;
  const isSaved = useAppSelector(state => selectorIsSeriesSaved(state, videoId));
  const tooltipShownAt = useRef(-Infinity);
  useEffect(() => {
    if (isTooltipVisible) tooltipShownAt.current = clock.monotonicNow();
  }, [isTooltipVisible]);

  function save() {
    const analytics = AnalyticsModule.getInstance();
    const names = {series_id: videoId, series_name: name};
    if (isSaved) {
      analytics.logEvent(AnalyticsEventNames.series_remove_favourite, {...names, source: 'player'});
    } else {
      const isInvited = clock.monotonicNow() - tooltipShownAt.current < TOOLTIP_WORKS_MS;
      const place = isInvited ? 'tooltip' : 'player';
      analytics.logEvent(AnalyticsEventNames.series_add_favourite, {...names, place, option: 'user'});
      dispatch(addSaveTooltipDismissedSeries(videoId));
    }
    if (userId)
      void dispatch(actionSavedSeries({isDelete: isSaved, id: videoId, userId, toastTopOffset: top}));
  }
  function closeTooltip() {
    dispatch(setSaveTooltipVisible({visible: false, withOverlay: false}));
    dispatch(addSaveTooltipDismissedSeries(videoId));
  }

  return (
    <SaveSeriesTooltip isVisible={isTooltipVisible} withOverlay={withOverlay} onClose={closeTooltip}>
      <ActionButton
        testID={isSaved ? 'player_action_save_active' : 'player_action_save_inactive'}
        Icon={isSaved ? SavedActiveIcon : SavedInactiveIcon}
        label={t('myList')}
        onPress={save}
      />
    </SaveSeriesTooltip>
  );
}
