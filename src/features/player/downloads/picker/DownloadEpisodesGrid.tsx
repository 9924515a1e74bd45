import {useNavigationState} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {Gesture, GestureDetector} from 'react-native-gesture-handler';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {getContentSidePadding, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useDownloadEpisodes} from '#/features/downloads/tasks/useDownloadEpisodes';
import {Series} from '#/navigation/Navigators';
import {selectorCurrentEpisode} from '#/state/catalogue/seriesSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type ScreenSize} from '#/ui/dimensions/DimensionsInfo';
import {useStyles} from '#/ui/styles/useStyles';

import {DownloadEpisodeItem} from './DownloadEpisodeItem';
import {findCell} from './findCell';
import {type EpisodeSelection} from './useEpisodeSelection';

const COLUMNS: Record<ScreenSize, number> = {compact: 5, medium: 7, expanded: 8, large: 8};
/** In points. A finger that moves down first scrolls. */
const DRAG_STARTS_AFTER = 10;

type Props = {seriesId: string; episodes: readonly EpisodeRecord[]; choice: EpisodeSelection};

/** Episodes are chosen by taps, and by a finger that is drawn across them. */
export function DownloadEpisodesGrid({seriesId, episodes, choice}: Props) {
  const {width, screenSize} = useDimensions();
  const {cells, ...styles} = useStyles(createStyles, width, COLUMNS[screenSize]);
  const {downloadEpisodes} = useDownloadEpisodes(seriesId);
  const isOverPlayer = useNavigationState(({routes}) => routes.some(({name}) => name === Series.PLAYER));
  const playing = useAppSelector(selectorCurrentEpisode);
  const activePosition = isOverPlayer ? playing?.position : undefined;

  const idAt = (point: {x: number; y: number}) => {
    const index = findCell(point, cells);
    return index === undefined ? undefined : episodes[index]?.chapterId;
  };
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-DRAG_STARTS_AFTER, DRAG_STARTS_AFTER])
    .failOffsetY([-DRAG_STARTS_AFTER, DRAG_STARTS_AFTER])
    // Where the finger came down counts, not where it was noticed.
    .onStart(({x, y, translationX, translationY}) => {
      choice.handleDragStart(idAt({x: x - translationX, y: y - translationY}));
      choice.handleDragUpdate(idAt({x, y}));
    })
    .onUpdate(point => choice.handleDragUpdate(idAt(point)))
    .onFinalize((_, hasStarted) => hasStarted && choice.handleDragEnd());

  return (
    <GestureDetector gesture={drag} touchAction="pan-y">
      <View style={styles.grid} testID="download_episodes_grid">
        {episodes.map(({chapterId, position}) => (
          <DownloadEpisodeItem
            key={chapterId}
            id={chapterId}
            position={position}
            isActiveEpisode={position === activePosition}
            isBeforeActiveEpisode={activePosition !== undefined && position < activePosition}
            isSelected={choice.selection.has(chapterId)}
            downloadStatus={downloadEpisodes[chapterId]?.status}
            episodeSize={cells.cellWidth}
            onPress={choice.handlePress}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

function createStyles(windowWidth: number, columns: number) {
  const [columnGap, rowGap] = [horizontalScale(8), verticalScale(8)];
  const width = windowWidth - 2 * getContentSidePadding(windowWidth);
  const cellWidth = Math.floor((width - (columns - 1) * columnGap) / columns);
  return {
    cells: {columns, cellWidth, cellHeight: verticalScale(60), columnGap, rowGap},
    ...StyleSheet.create({
      grid: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        columnGap,
        rowGap,
        // A last fraction of a point would take the row's last cell away.
        marginRight: -1,
      },
    }),
  };
}
