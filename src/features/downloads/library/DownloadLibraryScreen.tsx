/*
 * Lists the series still on their way, then the completed ones, then suggestions, and lets the
 * viewer delete several at once. The ids come from the store, while one `useEditMode` object feeds
 * the header, the rows and the footer, so they agree on what is chosen. A confirmed deletion goes
 * from the footer through that object to `remove`, which logs first and then deletes. An empty
 * library shows the onboarding picture with suggestions, or `LibraryEmpty` if there are none.
 */
import {ScrollView, StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getContentSidePadding, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector, useAppStore} from '#/core/store/hooks';
import {
  selectorDownloadEpisodesBySeriesId,
  selectorDownloadSeriesMetaById,
} from '#/state/downloads/downloadSelectors';
import {selectorCompletedSeriesIds, selectorDownloadingSeriesIds} from '#/state/downloads/downloadViews';
import {Container} from '#/ui/controls/Container';
import {Loader} from '#/ui/controls/Loader';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';
import {useStyles} from '#/ui/styles/useStyles';

import {EditFooter} from '../frame/EditFooter';
import {LibraryHeader} from '../frame/LibraryHeader';
import {logRemovalConfirmed, OFFLINE_ANALYTICS_PLACE} from '../frame/myDownloads';
import {useEditMode} from '../frame/useEditMode';
import {RecommendedDownloads} from '../recommended/RecommendedDownloads';
import {useRecommendedDownloads} from '../recommended/useRecommendedDownloads';
import {deleteDownloads} from '../tasks/deleteDownloads';
import {CompletedSeriesItem} from './CompletedSeriesItem';
import {DownloadingSeriesItem} from './DownloadingSeriesItem';
import {DownloadOnboardingHero} from './DownloadOnboardingHero';
import {LibraryEmpty} from './LibraryEmpty';

/** Everything that is downloaded or on its way. */
export function DownloadLibraryScreen() {
  const {getState} = useAppStore();
  const styles = useStyles(createStyles, useDimensions().width);
  const downloadingIds = useAppSelector(selectorDownloadingSeriesIds);
  const completedIds = useAppSelector(selectorCompletedSeriesIds);
  const recommendations = useRecommendedDownloads();
  const isEmpty = downloadingIds.length + completedIds.length === 0;
  // Loading counts as having suggestions, so an empty library starts with placeholders and doesn't
  // flash `LibraryEmpty` before they arrive.
  const hasSuggestions = recommendations.isLoading || recommendations.recommended.length > 0;

  // If one deletion rejects, the series after it stay untouched, and `useEditMode` reports the
  // error and keeps edit mode on.
  async function remove(seriesIds: readonly string[]) {
    logRemovalConfirmed();
    // Logs in a pass of its own before the first deletion, so the names don't depend on what a
    // deletion leaves in the store.
    for (const seriesId of seriesIds)
      AnalyticsModule.getInstance().logEvent('series_remove_download', {
        place: OFFLINE_ANALYTICS_PLACE,
        series_name: selectorDownloadSeriesMetaById(getState(), seriesId)?.name ?? '',
        series_id: seriesId,
      });
    // Goes one series at a time and reads its episode ids when its turn comes, so a change made
    // during an earlier deletion is taken into account.
    for (const seriesId of seriesIds)
      await deleteDownloads(seriesId, Object.keys(selectorDownloadEpisodesBySeriesId(getState(), seriesId)));
  }
  // Both kinds of series go in as one list, so that selecting everything covers both.
  const edit = useEditMode([...downloadingIds, ...completedIds], remove);
  // Leaves out `key`, which React wants given directly and not through a spread.
  const itemProps = (seriesId: string) => ({
    seriesId,
    isEdit: edit.isEdit,
    isSelected: edit.selection.includes(seriesId),
    onToggleSelect: edit.toggle,
  });

  return (
    <ScreenWithSheets>
      <Container paddingTop={0} testID="download_library_screen">
        <LibraryHeader isEdit={edit.isEdit} isListEmpty={isEmpty} setIsEdit={edit.switchEdit} />
        {isEmpty && !hasSuggestions ? (
          <LibraryEmpty />
        ) : (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
            {isEmpty && <DownloadOnboardingHero />}
            <View style={styles.rows}>
              {downloadingIds.map(id => (
                <DownloadingSeriesItem key={id} {...itemProps(id)} />
              ))}
              {completedIds.map(id => (
                <CompletedSeriesItem key={id} {...itemProps(id)} />
              ))}
            </View>
            {!edit.isEdit && <RecommendedDownloads {...recommendations} />}
          </ScrollView>
        )}
        {!isEmpty && <EditFooter edit={edit} />}
        {edit.isDeleting && <Loader />}
      </Container>
    </ScreenWithSheets>
  );
}

/**
 * The side padding has to stay the one `LibraryHeader` uses, or the rows no longer line up with
 * its ends.
 */
const createStyles = (width: number) =>
  StyleSheet.create({
    content: {
      paddingTop: verticalScale(8),
      paddingHorizontal: getContentSidePadding(width),
      paddingBottom: verticalScale(24),
    },
    rows: {gap: verticalScale(16)},
  });
