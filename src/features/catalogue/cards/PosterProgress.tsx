/*
 * Lays a progress bar over the bottom of a poster, with a scrim behind it. The counts become a
 * share from 0 to 1, which sets the fill's width in percent of the track. The layer fills its
 * parent and takes no touches, so a press goes through to the card.
 */
import {StyleSheet, View} from 'react-native';

import {horizontalScale} from '#/core/scaling/scaling';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

// Dark enough at its end for the posters' small print.
const SCRIM = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.3)', 'rgba(0, 0, 0, 0.9)'];
/**
 * One place for each colour of SCRIM. The darkest is reached at 0.85 and held: of the scrim's 40
 * units that is the last 6, as much as the track's height of 3 and its distance of 3 from the
 * bottom.
 */
const SCRIM_PLACES = [0, 0.5, 0.85];
const FILL = ['#C8912E', '#F7DC8C'];
const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};

type Props = {watchedEpisodes: number; totalEpisodes: number};

/** How far the viewer is, over the bottom of a poster. */
export function PosterProgress({watchedEpisodes, totalEpisodes}: Props) {
  const styles = useStyles(createStyles);
  // 3 of 12 episodes give 0.25 and a width of 25%; 15 of 12 are held at 1. A total of 0 gives 0
  // instead of a division by zero.
  const share = totalEpisodes > 0 ? Math.min(1, Math.max(0, watchedEpisodes / totalEpisodes)) : 0;
  return (
    <View style={styles.layer}>
      <GradientView colors={SCRIM} locations={SCRIM_PLACES} style={styles.scrim} />
      <View style={styles.track}>
        <GradientView
          colors={FILL}
          start={LEFT}
          end={RIGHT}
          style={[styles.fill, {width: `${100 * share}%`}]}
        />
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
    scrim: {position: 'absolute', left: 0, right: 0, bottom: 0, height: horizontalScale(40)},
    track: {
      position: 'absolute',
      right: horizontalScale(10),
      bottom: horizontalScale(3),
      left: horizontalScale(10),
      height: horizontalScale(3),
      borderRadius: horizontalScale(1.5),
      backgroundColor: 'rgba(255, 255, 255, 0.18)',
    },
    fill: {
      // A series that was only opened shows a sliver as well.
      minWidth: 6,
      height: '100%',
      borderRadius: horizontalScale(1.5),
      backgroundColor: '#F7DC8C',
      boxShadow: '0 0 4px rgba(247, 220, 140, 0.45)',
    },
  });
