/*
 * Shows the completed episodes of one series in a grid, from which they can be played or, in edit
 * mode, selected and deleted. Episodes, series facts and the last position watched come from the
 * store by the seriesId of the route, so a deletion shows here once the records change.
 * useEditMode holds the selection and is given remove, which logs and then deletes; header, cells
 * and footer share what it returns. Once no episode is left, the screen goes back.
 */
import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getIsLiveActionAnalyticsParam} from '#/analytics/seriesParameters';
import {getContentSidePadding, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {
  selectorDownloadSeriesMetaById,
  selectorOfflineHistoryBySeriesId,
} from '#/state/downloads/downloadSelectors';
import {selectorCompletedEpisodes} from '#/state/downloads/downloadViews';
import {Container} from '#/ui/controls/Container';
import {Loader} from '#/ui/controls/Loader';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type ScreenSize} from '#/ui/dimensions/DimensionsInfo';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';
import {useStyles} from '#/ui/styles/useStyles';

import {EditFooter} from '../frame/EditFooter';
import {LibraryHeader} from '../frame/LibraryHeader';
import {logRemovalConfirmed, OFFLINE_ANALYTICS_PLACE} from '../frame/myDownloads';
import {useEditMode} from '../frame/useEditMode';
import {deleteDownloads} from '../tasks/deleteDownloads';
import {CompletedEpisodeItem} from './CompletedEpisodeItem';

/**
 * Columns for each screen size. createStyles divides the width by this number, so it has to stay
 * above 0.
 */
const COLUMNS: Record<ScreenSize, number> = {compact: 4, medium: 5, expanded: 6, large: 8};

type Props = {route: {params: {seriesId: string}}};

/** The episodes of a series that play without a network. */
export function DownloadSeriesDetailScreen({route: {params}}: Props) {
  const {seriesId} = params;
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const {width, screenSize} = useDimensions();
  // createStyles returns a plain number next to the styles; it is taken out here because the cells
  // need it as a prop.
  const {episodeSize, ...styles} = useStyles(createStyles, width, COLUMNS[screenSize]);
  const episodes = useAppSelector(state => selectorCompletedEpisodes(state, seriesId));
  const meta = useAppSelector(state => selectorDownloadSeriesMetaById(state, seriesId));
  const history = useAppSelector(state => selectorOfflineHistoryBySeriesId(state, seriesId));
  const name = meta?.name ?? '';
  const isEmpty = episodes.length === 0;

  // The events go out before the deletion, so they count what the viewer confirmed, even if
  // deleting then fails. The promise ends with the deletion, so whoever calls this can wait for
  // it.
  async function remove(ids: readonly string[]) {
    logRemovalConfirmed();
    AnalyticsModule.getInstance().logEvent('episodes_remove_download', {
      place: OFFLINE_ANALYTICS_PLACE,
      amount: String(ids.length),
      series_name: name,
      series_id: seriesId,
    });
    await deleteDownloads(seriesId, ids);
  }
  const edit = useEditMode(
    episodes.map(({id}) => id),
    remove,
  );
  // The last one was deleted, here or in another window.
  useEffect(() => {
    // Going back without focus could close a screen that lies on top of this one. As isFocused is
    // a dependency, the effect runs again when focus returns, and an empty list is left then.
    if (isEmpty && isFocused) navigation.goBack();
  }, [isEmpty, isFocused, navigation]);

  // The cell hands over just an id, and the position for the event is looked up in the current
  // list. An id that is no longer there does nothing.
  function handlePlayEpisode(id: string) {
    const episode = episodes.find(one => one.id === id);
    if (!episode) return;
    AnalyticsModule.getInstance().logEvent('series_open', {
      place: OFFLINE_ANALYTICS_PLACE,
      episode_number: String(episode.position),
      series_name: name,
      series_id: seriesId,
      series_type: 'series',
      is_live_action: getIsLiveActionAnalyticsParam(meta),
    });
    // The player gets the ids of series and episode, not an address.
    Navigation.navigate({
      routeName: Series.ROOT,
      params: {screen: Series.OFFLINE_PLAYER, params: {seriesId, startEpisodeId: id}},
    });
  }
  return (
    <ScreenWithSheets>
      <Container paddingTop={0} testID="download_series_screen">
        <LibraryHeader
          title={name}
          isEdit={edit.isEdit}
          isListEmpty={isEmpty}
          setIsEdit={edit.switchEdit}
          addTitleStyles={styles.title}
        />
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <View style={styles.grid}>
            {episodes.map(episode => (
              <CompletedEpisodeItem
                key={episode.id}
                episode={episode}
                isEdit={edit.isEdit}
                isSelected={edit.selection.includes(episode.id)}
                episodeSize={episodeSize}
                onToggleSelect={edit.toggle}
                onPlay={handlePlayEpisode}
                isCurrentlyPlaying={history?.lastEpisodePosition === episode.position}
              />
            ))}
          </View>
        </ScrollView>
        <EditFooter edit={edit} />
        {edit.isDeleting && <Loader />}
      </Container>
    </ScreenWithSheets>
  );
}

/**
 * Cells share what side padding and gaps leave. With a width of 390, a padding of 16, a gap of 8
 * and 4 columns that is (390 - 32 - 24) / 4 = 83.5, rounded down to 83; rounded up, four cells
 * would not fit and the last would wrap. The negative right margin gives the row one more unit of
 * room. Padding and gap must be the same values in the sum and in the styles.
 */
function createStyles(width: number, columns: number) {
  const side = getContentSidePadding(width);
  const gap = horizontalScale(8);
  return {
    episodeSize: Math.floor((width - 2 * side - (columns - 1) * gap) / columns),
    ...StyleSheet.create({
      title: {maxWidth: '75%'},
      content: {
        paddingTop: verticalScale(12),
        paddingHorizontal: side,
        paddingBottom: verticalScale(16),
      },
      grid: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        columnGap: gap,
        rowGap: verticalScale(8),
        marginRight: -1,
      },
    }),
  };
}
