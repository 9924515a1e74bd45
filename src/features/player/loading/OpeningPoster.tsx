import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';

import {type PlayableSeries} from '#/core/records/PlayerRouteParams';
import {theme} from '#/core/theme/theme';
import {BlurredCover} from '#/ui/media/BlurredCover';

/** The poster that the viewer has pressed, with all of its lettering. */
export function OpeningPoster({series: {coverUrl, coverBlurHash}}: {series: PlayableSeries}) {
  if (!coverUrl) return null;
  return (
    <View style={styles.layer}>
      <BlurredCover uri={coverUrl} blurHash={coverBlurHash} style={styles.backdrop} />
      <Image source={coverUrl} alt="" contentFit="contain" priority="high" style={styles.fill} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, backgroundColor: theme.bgPlayerPrimary, pointerEvents: 'none'},
  backdrop: {...StyleSheet.absoluteFill, opacity: 0.6},
  fill: {...StyleSheet.absoluteFill},
});
