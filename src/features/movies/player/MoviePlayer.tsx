import {StyleSheet, View} from 'react-native';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type PlayerRouteParams} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {VideoPicture} from '#/features/playback/engine/VideoPicture';
import {ExternalPlayerSurface} from '#/features/playback/external/ExternalPlayerSurface';
import {CastingScrimLayer} from '#/features/player/cell/CastingScrimLayer';
import {EpisodePoster} from '#/features/player/cell/EpisodePoster';
import {useControlsTimer} from '#/features/player/cell/useControlsTimer';
import {PlayerHeader} from '#/features/player/controls/PlayerHeader';
import {TapToPlayLayer} from '#/features/player/controls/TapToPlayLayer';
import {GestureLayer} from '#/features/player/gestures/GestureLayer';
import {KeyboardLayer} from '#/features/player/keyboard/KeyboardLayer';
import {LoaderLayer} from '#/features/player/loading/LoaderLayer';
import {LoadErrorLayer} from '#/features/player/loading/LoadErrorLayer';
import {OpeningPosterLayer} from '#/features/player/loading/OpeningPosterLayer';
import {selectorIsAnyRecommendationSheetOpen} from '#/state/library/recommendedSeriesSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {FullScreenButton} from './FullScreenButton';
import {getPortraitStackTop, VIDEO_STACK_GAP} from './getPortraitStackTop';
import {HorizontalPlayerControls} from './HorizontalPlayerControls';
import {HorizontalPlayerSubtitles} from './HorizontalPlayerSubtitles';
import {useMovieControls} from './useMovieControls';
import {useMovieFullscreen} from './useMovieFullscreen';

type Props = {movie: SeriesRecord; episode: EpisodeRecord; route: PlayerRouteParams};

/** The picture across an upright window, or filling one that lies; its controls around or over it. */
export function MoviePlayer({movie, episode, route}: Props) {
  const {width, height, isLandscape} = useDimensions();
  const fullscreen = useMovieFullscreen();
  const hasButton = fullscreen.canTurn && !isLandscape;
  const styles = useStyles(createStyles, width, height, useSafeAreaInsets(), hasButton);
  const isOfferOpen = useAppSelector(selectorIsAnyRecommendationSheetOpen);
  const controls = useMovieControls({movie, episode, route}, fullscreen);
  const resetControlsTimer = useControlsTimer(controls);
  const {slot, posterUrl, showPoster, hasPicture, subtitle} = controls;
  // Beside an upright picture there is room for them.
  const areControlsShown = !isOfferOpen && (controls.showControls || !isLandscape);
  return (
    <View style={[styles.screen, fullscreen.isTurning && styles.turning]}>
      <KeyboardLayer controls={controls} resetControlsTimer={resetControlsTimer} />
      <View style={styles.picture}>
        <VideoPicture slot={slot} fit="contain" style={StyleSheet.absoluteFill} />
        <EpisodePoster uri={posterUrl} fit="contain" isShown={showPoster} />
        <CastingScrimLayer controls={controls} />
      </View>
      <ExternalPlayerSurface />
      <OpeningPosterLayer cell={{series: movie, route}} controls={controls} />
      <GestureLayer controls={controls} />
      {hasButton && hasPicture && !isOfferOpen && !controls.loadError && (
        <FullScreenButton style={styles.fullScreen} onPress={fullscreen.enterFullscreen} />
      )}
      <HorizontalPlayerControls
        movie={movie}
        controls={controls}
        isShown={areControlsShown}
        onActivity={resetControlsTimer}
        onExitFullscreen={fullscreen.isFullscreen ? fullscreen.exitFullscreen : undefined}
      />
      <View style={[styles.picture, styles.over]}>
        <HorizontalPlayerSubtitles
          text={showPoster ? '' : subtitle}
          isLandscape={isLandscape}
          raised={areControlsShown}
        />
        <LoaderLayer cell={{video: episode}} controls={controls} />
        <TapToPlayLayer controls={controls} />
      </View>
      <LoadErrorLayer controls={controls} />
      <PlayerHeader visible={areControlsShown || showPoster} onBack={controls.requestPlayerExit} />
    </View>
  );
}

function createStyles(width: number, height: number, insets: EdgeInsets, hasFullScreenButton: boolean) {
  const isLandscape = width > height;
  const pictureHeight = isLandscape ? height : (width * 9) / 16;
  const top = isLandscape
    ? 0
    : getPortraitStackTop({windowWidth: width, windowHeight: height, insets, hasFullScreenButton});
  return StyleSheet.create({
    screen: {flex: 1, overflow: 'hidden', backgroundColor: '#000000'},
    picture: {position: 'absolute', top, left: 0, right: 0, height: pictureHeight, overflow: 'hidden'},
    turning: {opacity: 0},
    over: {pointerEvents: 'box-none'},
    fullScreen: {
      position: 'absolute',
      top: top + pictureHeight + verticalScale(VIDEO_STACK_GAP),
      alignSelf: 'center',
    },
  });
}
