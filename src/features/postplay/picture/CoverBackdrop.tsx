import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';

import {GradientView} from '#/ui/effects/GradientView';
import {getBlurRadius} from '#/ui/media/pictureBlur';
import {durations} from '#/ui/motion/motion';

const BLUR_RADIUS = getBlurRadius(10, 46);

type Shade = {colors: string[]; locations: number[]};

const DARK: Shade = {
  colors: ['rgba(4, 4, 5, 0.8)', 'rgba(4, 4, 5, 0.86)', 'rgba(4, 4, 5, 0.96)'],
  locations: [0, 0.42, 0.935],
};
/** Below a card that has the same cover. */
export const LIGHT: Shade = {
  colors: ['rgba(4, 4, 5, 0.55)', 'rgba(4, 4, 5, 0.62)', 'rgba(4, 4, 5, 0.9)'],
  locations: [0, 0.7, 1],
};

/** A series' cover behind a whole screen. The next one fades in over it. */
export const CoverBackdrop = ({uri, shade = DARK}: {uri?: string; shade?: Shade}) => (
  <View style={styles.fill}>
    <Image
      source={uri}
      alt=""
      contentFit="cover"
      blurRadius={BLUR_RADIUS}
      transition={durations.slow}
      style={styles.picture}
    />
    <GradientView {...shade} style={StyleSheet.absoluteFill} />
  </View>
);

const styles = StyleSheet.create({
  fill: {...StyleSheet.absoluteFill, overflow: 'hidden', pointerEvents: 'none'},
  // Beyond the screen's edges, where the blur grows thin.
  picture: {position: 'absolute', top: -20, right: -20, bottom: -20, left: -20},
});
