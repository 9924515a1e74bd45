import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';

import {type EpisodeListEntry, type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useBytePlayerControls} from '#/features/playback/controls/useBytePlayerControls';
import {VideoPicture} from '#/features/playback/engine/VideoPicture';
import {seriesPlaylist} from '#/features/playback/playlist/seriesPlaylist';
import {BytePlayerSubtitles} from '#/features/playback/subtitles/BytePlayerSubtitles';
import {EpisodePoster} from '#/features/player/cell/EpisodePoster';
import {useControlsTimer} from '#/features/player/cell/useControlsTimer';
import {PlayerGestureContainer} from '#/features/player/gestures/PlayerGestureContainer';
import {PlayerLoader} from '#/features/player/loading/PlayerLoader';
import {PlayerLoadError} from '#/features/player/loading/PlayerLoadError';
import {useEpisodeEnd} from '#/features/player/pager/useEpisodeEnd';
import {ByteMoreModal, type ByteMoreModalHandle} from '#/features/player/sheets/more/ByteMoreModal';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {FullScreenButton} from './FullScreenButton';
import {HorizontalPlayerControls} from './HorizontalPlayerControls';
import {PICTURE_CENTRE} from './movieLayout';

type Props = {
  series: SeriesRecord;
  movie: EpisodeRecord;
  episodes: readonly EpisodeListEntry[];
  index: number;
  route: PlayerRouteParams;
};

const PLACE = 'Horizontal Player';

/** The picture across an upright window, or filling one that lies; its controls around or over it. */
export function MoviePlayer({series, movie, episodes, index, route}: Props) {
  const {width, height} = useDimensions();
  const isLying = width > height;
  const styles = useStyles(createStyles, width, height);
  const menu = useRef<ByteMoreModalHandle>(null);
  const onVideoEnd = useEpisodeEnd(series, episodes, PLACE);
  const controls = useBytePlayerControls({
    playlist: seriesPlaylist,
    video: movie,
    series,
    index,
    isLast: true,
    onVideoEnd,
    route,
    resizeMode: 'contain',
  });
  const keepControls = useControlsTimer(controls);
  const {slot, posterUrl, showPoster, loadError, loaderStage, isBuffering, showControls, paused} = controls;
  const isWaiting = loaderStage !== 'none' || isBuffering || controls.isSwitchingQuality;
  // Beside an upright picture there is room for them.
  const areShown = showControls || !isLying;
  return (
    <View style={styles.screen}>
      <View style={styles.picture}>
        <VideoPicture slot={slot} fit="contain" style={StyleSheet.absoluteFill} />
        <EpisodePoster uri={posterUrl} isShown={showPoster} />
        <BytePlayerSubtitles
          video={movie}
          subtitle={showPoster ? '' : controls.subtitle}
          showControls={isLying && showControls}
          containerHeight={styles.picture.height}
          bottomIntentShowControls={0.2}
        />
      </View>
      <PlayerGestureContainer
        isPaused={paused}
        singleTap={controls.singleTap}
        doubleTap={controls.doubleTap}
        holdSpeed={controls.holdSpeed}
        hideControls={() => controls.setShowControls(false)}
      />
      {!isLying && <FullScreenButton style={styles.fullScreen} />}
      <HorizontalPlayerControls
        series={series}
        controls={controls}
        isShown={areShown}
        onActivity={keepControls}
        onMore={() => menu.current?.onOpen()}
      />
      {isWaiting && !loadError && <PlayerLoader bgColor="transparent" fadeIn hint={loaderStage === 'hint'} />}
      {loadError && (
        <View style={StyleSheet.absoluteFill}>
          <PlayerLoadError
            type={loadError.type}
            onRetry={() => controls.retryFromLoadError('retry')}
            onLeave={controls.requestPlayerExit}
          />
        </View>
      )}
      <ByteMoreModal ref={menu} place={PLACE} video={movie} series={series} />
    </View>
  );
}

const createStyles = (width: number, height: number) => {
  const isLying = width > height;
  const pictureHeight = isLying ? height : (width * 9) / 16;
  const top = isLying ? 0 : height * PICTURE_CENTRE - pictureHeight / 2;
  return StyleSheet.create({
    screen: {flex: 1, overflow: 'hidden', backgroundColor: '#000000'},
    picture: {position: 'absolute', top, left: 0, right: 0, height: pictureHeight, overflow: 'hidden'},
    fullScreen: {position: 'absolute', top: top + pictureHeight + 24, alignSelf: 'center'},
  });
};
