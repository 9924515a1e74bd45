import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {isEpisodePlaceholder} from '#/core/records/EpisodeRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {usePlayerControlsReveal} from '#/features/playback/presentation/usePlayerControlsReveal';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {type CellLayerProps} from '../cell/CellLayer';
import {EpisodeTitles} from './EpisodeTitles';
import {SEEK_BAR_ROOM} from './getControlsFrame';
import {PlayerPlayPauseButton} from './PlayerPlayPauseButton';
import {SeekBar} from './SeekBar';
import {useControlsFrame} from './useControlsFrame';

type Props = CellLayerProps & {
  /** There is nothing to read about the series. */
  isPlain?: boolean;
};

/** Of the episode: whoever drags the bar to its end still sees how it ends. */
const LAST_STOP = 0.995;
const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.42)', 'rgba(0, 0, 0, 0.7)'];
const SHADE_STOPS = [0, 0.3942, 1];

/** The band at the bottom: what plays, how far it is, and the way to stop it. */
export function PlayerFooter({cell, controls, isPlain, onFooterLayout, resetControlsTimer}: Props) {
  const {video, series} = cell;
  const {isInViewport, showControls, paused, progress, togglePaused, seek, setPaused} = controls;
  const {side, roomBeside} = useControlsFrame(video);
  const styles = useStyles(createStyles, side, roomBeside > 0, useSafeAreaInsets());
  const reveal = usePlayerControlsReveal(showControls);
  if (isEpisodePlaceholder(video) || !reveal.shouldRender) return null;
  return (
    <Animated.View
      pointerEvents={reveal.pointerEvents}
      testID="player_footer"
      style={[styles.band, reveal.animatedStyle]}
      onLayout={event => {
        reveal.onLayout();
        onFooterLayout(event);
      }}
    >
      <GradientView colors={SHADE} locations={SHADE_STOPS} style={styles.shade} />
      <View style={styles.row}>
        <EpisodeTitles video={video} series={series} isPlain={isPlain} />
        <View style={styles.slot}>
          <PlayerPlayPauseButton
            // A page that moves out of sight, or into it, stands for one that plays.
            paused={paused && isInViewport}
            autoFocus={isInViewport}
            onPress={() => togglePaused('Player_Footer')}
          />
        </View>
      </View>
      <SeekBar
        progress={progress}
        onSeek={position => seek(Math.min(position, LAST_STOP * progress.get().duration))}
        onDrop={() => setPaused(false)}
        onActivity={resetControlsTimer}
      />
    </Animated.View>
  );
}

const createStyles = (side: number, isBeside: boolean, {bottom, left, right}: EdgeInsets) =>
  StyleSheet.create({
    band: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      paddingTop: verticalScale(28),
      paddingBottom: bottom + verticalScale(10),
      paddingLeft: Math.max(side, left) + horizontalScale(16),
      paddingRight: Math.max(side, right) + horizontalScale(16),
    },
    // Subtitles stand right above the seek bar where nothing else lies over the picture.
    shade: {
      ...StyleSheet.absoluteFill,
      top: isBeside ? 'auto' : 0,
      height: isBeside ? bottom + SEEK_BAR_ROOM : 'auto',
      pointerEvents: 'none',
    },
    row: {flexDirection: 'row', alignItems: 'flex-end', zIndex: 999, pointerEvents: 'box-none'},
    slot: {minWidth: horizontalScale(50), alignItems: 'flex-end'},
  });
