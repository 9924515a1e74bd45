/*
 * Renders one completed series of the library with its episode count and the space it takes. The
 * row reads these from the store by `seriesId`, so the list hands over just the id and the state
 * of edit mode. A press toggles the selection while editing; otherwise it logs the choice and
 * opens the details of the series.
 */
import {StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {EText} from '#/core/constants/enumerations/EText';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {selectorDownloadSeriesMetaById} from '#/state/downloads/downloadSelectors';
import {
  selectorCachedBytesBySeriesId,
  selectorCompletedCountBySeriesId,
} from '#/state/downloads/downloadViews';
import {CustomText} from '#/ui/text/CustomText';

import {DownloadRow} from '../frame/DownloadRow';
import {formatBytes} from '../frame/formatBytes';

/**
 * Shared with `DownloadingSeriesItem`, so that the screen can build the props of both kinds of row
 * in one place.
 */
export type LibraryItemProps = {
  seriesId: string;
  isEdit: boolean;
  /**
   * Counts in edit mode alone; outside it the row gets undefined instead of false.
   */
  isSelected: boolean;
  onToggleSelect: (seriesId: string) => void;
};

export function CompletedSeriesItem({seriesId, isEdit, isSelected, onToggleSelect}: LibraryItemProps) {
  // May be missing, which is why the name, description and cover fall back to empty strings.
  const meta = useAppSelector(state => selectorDownloadSeriesMetaById(state, seriesId));
  const count = useAppSelector(state => selectorCompletedCountBySeriesId(state, seriesId));
  const bytes = useAppSelector(state => selectorCachedBytesBySeriesId(state, seriesId));
  function handlePress() {
    // Returns early, so that choosing a row for deletion neither logs an event nor opens a screen.
    if (isEdit) return onToggleSelect(seriesId);
    AnalyticsModule.getInstance().logEvent('series_choose', {
      place: 'My Download',
      id: 'my_download',
      series_name: meta?.name ?? '',
      series_id: seriesId,
    });
    Navigation.navigate({routeName: Modal.DOWNLOAD_SERIES_DETAIL, params: {seriesId}});
  }
  return (
    <DownloadRow
      testID="completed_series_item"
      name={meta?.name ?? ''}
      description={meta?.description ?? ''}
      coverUrl={meta?.coverUrl ?? ''}
      episodeCount={count}
      isSelected={isEdit ? isSelected : undefined}
      onPress={handlePress}
    >
      <View style={styles.size}>
        <CustomText text={formatBytes(bytes)} type={EText.CaptionRegular} color={theme.textSecondary} />
      </View>
    </DownloadRow>
  );
}

/**
 * Without `alignSelf` the tinted box could stretch beyond its text.
 */
const styles = StyleSheet.create({
  size: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: theme.bgTertiary,
  },
});
