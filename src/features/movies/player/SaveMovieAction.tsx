import {useTranslation} from 'react-i18next';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsEventNames} from '#/analytics/AnalyticsEventNames';
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {SavedActiveIcon} from '#/assets/icons/SavedActiveIcon';
import {SavedInactiveIcon} from '#/assets/icons/SavedInactiveIcon';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {actionSavedSeries} from '#/features/library/myList/actionSavedSeries';
import {ActionButton} from '#/features/player/actions/ActionButton';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {MOVIE_PLACE} from './moviePlaylist';

/** Puts the movie on My List, or takes it away. */
export function SaveMovieAction({movie: {videoId, name}}: {movie: SeriesRecord}) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {isLandscape} = useDimensions();
  const {top} = useSafeAreaInsets();
  const userId = useAppSelector(selectorUser)?.userId;
  const isSaved = useAppSelector(state => selectorIsSeriesSaved(state, videoId));

  function handleSaveAction() {
    const names = {series_id: videoId, series_name: name};
    const analytics = AnalyticsModule.getInstance();
    if (isSaved)
      analytics.logEvent(AnalyticsEventNames.series_remove_favourite, {...names, source: MOVIE_PLACE});
    else
      analytics.logEvent(AnalyticsEventNames.series_add_favourite, {
        ...names,
        place: MOVIE_PLACE,
        option: 'user',
      });
    const toastTopOffset = isLandscape ? verticalScale(24) : top;
    if (userId) void dispatch(actionSavedSeries({isDelete: isSaved, id: videoId, userId, toastTopOffset}));
  }
  return (
    <ActionButton
      testID={isSaved ? 'player_action_save_active' : 'player_action_save_inactive'}
      Icon={isSaved ? SavedActiveIcon : SavedInactiveIcon}
      label={t('myList')}
      onPress={handleSaveAction}
    />
  );
}
