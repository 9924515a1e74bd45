import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {ExitFullscreenIcon} from '#/assets/icons/ExitFullscreenIcon';
import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorVisibleTags} from '#/features/catalogue/tags/visibleTags';
import {type PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';
import {usePlaybackProgress} from '#/features/playback/controls/usePlaybackProgress';
import {usePlayerControlsReveal} from '#/features/playback/presentation/usePlayerControlsReveal';
import {LikeAction} from '#/features/player/actions/LikeAction';
import {MoreAction} from '#/features/player/actions/MoreAction';
import {SaveAction} from '#/features/player/actions/SaveAction';
import {PlayerPlayPauseButton} from '#/features/player/controls/PlayerPlayPauseButton';
import {SeekBar} from '#/features/player/controls/SeekBar';
import {openModal} from '#/state/app/modalsSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {formatSeconds} from '#/ui/format/formatSeconds';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {getMovieSubtitle} from './getMovieSubtitle';
import {BOTTOM_PADDING, PORTRAIT_RAIL_GAP, PORTRAIT_TITLE_GAP, RAIL_ITEM_GAP} from './getPortraitStackTop';
import {MOVIE_PLACE} from './moviePlaylist';

type Props = {
  movie: SeriesRecord;
  controls: PlayerControls;
  isShown: boolean;
  onActivity: () => void;
  /** Where the app has turned the phone. */
  onExitFullscreen?: () => void;
};

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)', '#000000'];
const SHADE_STOPS = [0, 0.606, 1];

/** What a viewer can do with the movie, and where they are in it. */
export function HorizontalPlayerControls({movie, controls, isShown, onActivity, onExitFullscreen}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const dispatch = useAppDispatch();
  const {isLandscape} = useDimensions();
  const styles = useStyles(createStyles, useSafeAreaInsets(), isLandscape);
  const menu = isLandscape ? EPlayerModals.MovieMoreLandscapeModal : EPlayerModals.MovieMoreModal;
  const reveal = usePlayerControlsReveal(isShown);
  const {paused, progress, seek, togglePaused} = controls;
  if (!reveal.shouldRender) return null;
  return (
    <Animated.View
      pointerEvents={reveal.pointerEvents}
      style={[styles.bottom, reveal.animatedStyle]}
      onLayout={reveal.onLayout}
    >
      <GradientView colors={SHADE} locations={SHADE_STOPS} style={styles.shade} />
      <View style={styles.rail}>
        <LikeAction series={movie} />
        <SaveAction series={movie} source={MOVIE_PLACE} toastTopOffset={styles.toast.top} />
        <MoreAction onPress={() => dispatch(openModal({name: menu}))} />
      </View>
      <View style={styles.heading}>
        <Titles movie={movie} />
        <PlayedTime progress={progress} />
      </View>
      <View style={styles.row}>
        <PlayerPlayPauseButton
          paused={paused}
          onPress={() => {
            togglePaused('Player_Footer');
            onActivity();
          }}
        />
        <View style={fill}>
          <SeekBar
            testID="horizontal_player_progress_slider"
            hidesThumb
            progress={progress}
            onSeek={seek}
            onActivity={onActivity}
          />
        </View>
        {onExitFullscreen && (
          <PressableScale
            testID="movie_exit_fullscreen_btn"
            accessibilityLabel={t('exitFullScreen')}
            hitSlop={12}
            onPress={onExitFullscreen}
          >
            <ExitFullscreenIcon width={24} color={theme.iconOnColor} />
          </PressableScale>
        )}
      </View>
    </Animated.View>
  );
}

function Titles({movie: {name, tags}}: {movie: SeriesRecord}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const visibleTags = useAppSelector(selectorVisibleTags);
  const language = useAppSelector(selectorLanguage);
  return (
    <View style={fill}>
      <CustomText text={name} type={EText.HeadlineBold} color={theme.textOnColor} numberOfLines={1} />
      <CustomText
        text={getMovieSubtitle({label: t('movie'), tagIds: tags, visibleTags, language})}
        type={EText.Caption2Medium}
        color={theme.textPlayerSecondary}
        numberOfLines={1}
      />
    </View>
  );
}

function PlayedTime({progress}: {progress: PlaybackProgress}) {
  const {theme} = useColorTheme();
  const {position, duration} = usePlaybackProgress(progress);
  return (
    <CustomText
      text={`${formatSeconds(position, duration)} / ${formatSeconds(duration)}`}
      type={EText.CaptionMedium}
      color={theme.textPlayerSecondary}
    />
  );
}

const fill = {flex: 1};

const createStyles = ({top, bottom, left, right}: EdgeInsets, isLandscape: boolean) =>
  StyleSheet.create({
    bottom: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      paddingLeft: left + horizontalScale(16),
      paddingRight: right + horizontalScale(16),
      paddingBottom: bottom + verticalScale(BOTTOM_PADDING),
    },
    shade: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    rail: {
      alignSelf: 'flex-end',
      alignItems: 'center',
      gap: verticalScale(RAIL_ITEM_GAP),
      pointerEvents: 'box-none',
    },
    heading: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      gap: 12,
      marginTop: verticalScale(isLandscape ? PORTRAIT_TITLE_GAP : PORTRAIT_RAIL_GAP),
      marginBottom: verticalScale(isLandscape ? 0 : PORTRAIT_TITLE_GAP),
      pointerEvents: 'none',
    },
    row: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(12), pointerEvents: 'box-none'},
    toast: {top: isLandscape ? verticalScale(24) : top},
  });
