import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';

import {type PlayableSeries} from '#/core/records/PlayerRouteParams';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {theme} from '#/core/theme/theme';
import {BlurredCover} from '#/ui/media/BlurredCover';

type Props = {pressed: PlayableSeries; series: SeriesRecord};

/** The poster that the viewer has pressed, with all of its lettering; after a link, the series' own. */
export function OpeningPoster({pressed, series}: Props) {
  const {coverUrl, coverBlurHash} = pressed.coverUrl ? pressed : series;
  if (!coverUrl) return null;
  return (
    <View style={styles.layer}>
      <BlurredCover uri={coverUrl} blurHash={coverBlurHash} style={styles.fill} />
      <Image source={coverUrl} alt="" contentFit="contain" priority="high" style={styles.fill} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, backgroundColor: theme.bgPlayerPrimary, pointerEvents: 'none'},
  fill: {...StyleSheet.absoluteFill},
});
