import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';

import {type PlayableSeries} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {moderateScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

import {PlayerBackdrop} from '../cell/PlayerBackdrop';

type Props = {pressed: PlayableSeries; series: SeriesRecord};

/** The poster that the viewer has pressed, with all of its lettering; after a link, the series' own. */
export function OpeningPoster({pressed, series}: Props) {
  const {playerWidth, height} = useDimensions();
  const styles = useStyles(createStyles, playerWidth, height);
  const shown = pressed.coverUrl ? pressed : series;
  if (!shown.coverUrl) return null;
  return (
    <View style={styles.layer}>
      <PlayerBackdrop series={shown} />
      <Image source={shown.coverUrl} alt="" priority="high" style={styles.poster} />
    </View>
  );
}

const createStyles = (playerWidth: number, height: number) =>
  StyleSheet.create({
    layer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.bgPlayerPrimary,
      pointerEvents: 'none',
    },
    poster: {
      // Its lettering stays clear of the controls: the actions at the side, the titles below.
      width: Math.min(0.82 * playerWidth, 0.5 * height),
      aspectRatio: 2 / 3,
      borderRadius: moderateScale(radii.large),
    },
  });
