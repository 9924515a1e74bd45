import {StyleSheet, View} from 'react-native';

import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {theme} from '#/core/theme/theme';
import {type EpisodeCell} from '#/features/playback/controls/EpisodeCell';
import {useBytePlayerControls} from '#/features/playback/controls/useBytePlayerControls';
import {VideoPicture} from '#/features/playback/engine/VideoPicture';
import {type ExitRequest} from '#/features/playback/exit/requestPlayerExit';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {useMeasuredSize} from '#/ui/styles/useMeasuredSize';

import {type CellLayer} from './CellLayer';
import {EpisodePoster} from './EpisodePoster';
import {PlayerBackdrop} from './PlayerBackdrop';
import {useControlsTimer} from './useControlsTimer';
import {isHorizontalEpisode, usePictureWidth} from './usePictureWidth';

type Props = EpisodeCell & {
  /** What lies over the picture, from the bottom to the top. */
  layers: readonly CellLayer[];
  /** In place of the series player's way out. */
  exit?: ExitRequest;
};

/** One episode: its picture, and over it the layers with which it is watched. */
export function BytePlayer({layers, exit, ...cell}: Props) {
  const {width} = useDimensions();
  const pictureWidth = usePictureWidth(cell.video);
  const controls = useBytePlayerControls(cell, exit);
  const resetControlsTimer = useControlsTimer(controls);
  const {size: footerSize, onLayout: onFooterLayout} = useMeasuredSize();
  const {slot, isInViewport, hasPicture, posterUrl, endPosterUrl, showPoster} = controls;
  // A device draws a video only once it is on the screen: until then the still of its first frame stands for it.
  const wasInViewport = useHasBeen(isInViewport);
  const {video, series, index} = cell;
  const fit = isHorizontalEpisode(video) || series.resizeMode === 'contain' ? 'contain' : 'cover';

  return (
    <FocusBlockView
      blocked={!isInViewport}
      suspendsPlayerKeys={false}
      style={styles.cell}
      testID={`player_cell_${index}`}
    >
      {pictureWidth < width && <PlayerBackdrop series={series} />}
      <View style={[styles.picture, {width: pictureWidth}]}>
        <VideoPicture slot={slot} fit={fit} style={styles.fill} />
        {!isEpisodePlaceholder(video) && (
          <EpisodePoster uri={posterUrl} fit={fit} isShown={!hasPicture || !wasInViewport} />
        )}
        {endPosterUrl !== '' && (
          <EpisodePoster uri={endPosterUrl} fit={fit} isShown={showPoster && hasPicture} />
        )}
      </View>
      {layers.map(({name, Layer}) => (
        <Layer
          key={name}
          cell={cell}
          controls={controls}
          footerHeight={footerSize?.height ?? 0}
          onFooterLayout={onFooterLayout}
          resetControlsTimer={resetControlsTimer}
        />
      ))}
    </FocusBlockView>
  );
}

const styles = StyleSheet.create({
  cell: {flex: 1, overflow: 'hidden', backgroundColor: theme.bgPlayerPrimary},
  picture: {
    flex: 1,
    maxWidth: '100%',
    alignSelf: 'center',
    overflow: 'hidden',
    backgroundColor: theme.bgPlayerPrimary,
  },
  fill: {...StyleSheet.absoluteFill},
});
