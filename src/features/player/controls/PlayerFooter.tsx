import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {type EdgeInsets, useSafeAreaInsets} from 'react-native-safe-area-context';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {type PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';
import {usePlayerControlsReveal} from '#/features/playback/presentation/usePlayerControlsReveal';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {usePictureWidth} from '../cell/usePictureWidth';
import {EpisodeTitles} from './EpisodeTitles';
import {getControlsFrame} from './getControlsFrame';
import {PlayerPlayPauseButton} from './PlayerPlayPauseButton';
import {SeekBar} from './SeekBar';

type Props = {
  visible: boolean;
  isInViewport: boolean;
  video: EpisodeRecord;
  series: SeriesRecord;
  isPlain?: boolean;
  paused: boolean;
  progress: PlaybackProgress;
  onTogglePaused: () => void;
  onSeek: (position: number) => void;
  onSeekEnd: () => void;
  /** A finger is on the seek bar. */
  onActivity: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.42)', 'rgba(0, 0, 0, 0.7)'];
const SHADE_STOPS = [0, 0.3942, 1];

/** The band at the bottom: what plays, how far it is, and the way to stop it. */
export function PlayerFooter({
  visible,
  isInViewport,
  video,
  series,
  isPlain,
  paused,
  progress,
  onTogglePaused,
  onSeek,
  onSeekEnd,
  onActivity,
  onLayout,
}: Props) {
  const {width} = useDimensions();
  const {side} = getControlsFrame({width, playerWidth: usePictureWidth(video)});
  const styles = useStyles(createStyles, side, useSafeAreaInsets());
  const reveal = usePlayerControlsReveal(visible);
  if (!reveal.shouldRender) return null;
  return (
    <Animated.View
      pointerEvents={reveal.pointerEvents}
      testID="player_footer"
      style={[styles.band, reveal.animatedStyle]}
      onLayout={event => {
        reveal.onLayout();
        onLayout(event);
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
            onPress={onTogglePaused}
          />
        </View>
      </View>
      <SeekBar progress={progress} onSeek={onSeek} onDrop={onSeekEnd} onActivity={onActivity} />
    </Animated.View>
  );
}

const createStyles = (side: number, {bottom, left, right}: EdgeInsets) =>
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
    shade: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    row: {flexDirection: 'row', alignItems: 'flex-end', zIndex: 999, pointerEvents: 'box-none'},
    slot: {minWidth: horizontalScale(50), alignItems: 'flex-end'},
  });
