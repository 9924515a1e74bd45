import {Image} from 'expo-image';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {BLACK_BLURHASH} from '#/core/scaling/layoutConstants';

import {getBlurHashPicture} from './getBlurHashPicture';
import {getBlurRadius} from './pictureBlur';

const BLUR_RADIUS = getBlurRadius(18, 46);
/** The blur grows thin at the picture's edges. More would show the middle of the cover where its edges belong. */
const BEYOND = -2 * BLUR_RADIUS;

export type BlurredCoverProps = {uri?: string; blurHash?: string; style?: StyleProp<ViewStyle>};

/** A cover as a backdrop. Its hash stands in until it is there, and when it never comes. */
export const BlurredCover = ({uri, blurHash, style}: BlurredCoverProps) => (
  <View style={[style, styles.box]}>
    <Image
      source={uri}
      alt=""
      placeholder={getBlurHashPicture(blurHash || BLACK_BLURHASH)}
      placeholderContentFit="cover"
      contentFit="cover"
      blurRadius={BLUR_RADIUS}
      style={styles.picture}
    />
  </View>
);

const styles = StyleSheet.create({
  box: {overflow: 'hidden'},
  picture: {position: 'absolute', top: BEYOND, right: BEYOND, bottom: BEYOND, left: BEYOND},
});
