import {StyleSheet, View} from 'react-native';

import {horizontalScale} from '#/core/scaling/scaling';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {getProgressFillWidth} from './getProgressFillWidth';
import {getHomePosterSize} from './posterBox';

const SCRIM = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)'];
const FILL = ['#C8912E', '#F7DC8C'];
const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};

/** How far the viewer is, over the bottom of a poster. */
export function PosterProgress({
  watchedEpisodes,
  totalEpisodes,
  posterWidth,
}: {
  watchedEpisodes: number;
  totalEpisodes: number;
  /** That of a `HomePoster` when it isn't given. */
  posterWidth?: number;
}) {
  const styles = useStyles(createStyles, posterWidth);
  const width = getProgressFillWidth(styles.track.width, watchedEpisodes, totalEpisodes);
  return (
    <View style={styles.layer}>
      <GradientView colors={SCRIM} style={styles.scrim} />
      <View style={styles.track} />
      <GradientView colors={FILL} start={LEFT} end={RIGHT} style={[styles.fill, {width}]} />
    </View>
  );
}

function createStyles(posterWidth = getHomePosterSize().width) {
  const bar = {
    position: 'absolute',
    left: horizontalScale(10),
    bottom: horizontalScale(3),
    height: horizontalScale(3),
    borderRadius: horizontalScale(1.5),
  } as const;
  return StyleSheet.create({
    layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    scrim: {position: 'absolute', left: 0, right: 0, bottom: 0, height: horizontalScale(40)},
    track: {
      ...bar,
      width: posterWidth - horizontalScale(20),
      backgroundColor: 'rgba(255, 255, 255, 0.18)',
    },
    fill: {...bar, backgroundColor: '#F7DC8C', boxShadow: '0 0 4px rgba(247, 220, 140, 0.45)'},
  });
}
