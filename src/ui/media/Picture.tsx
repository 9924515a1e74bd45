import {Image, type ImageContentFit, type ImageErrorEventData, type ImageStyle} from 'expo-image';
import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {durations} from '#/ui/motion/motion';

import {getBlurHashPicture} from './getBlurHashPicture';

export type PictureProps = {
  uri?: string;
  /** Stands in for the picture until it is there. */
  blurHash?: string;
  fit: ImageContentFit;
  /** What is cut off above, as a part of all that is cut off. */
  above?: number;
  /** Comes before all others. */
  isUrgent?: boolean;
  /** How long it fades in. */
  fade?: number;
  blurRadius: number;
  /** Of the box around the picture. */
  style?: StyleProp<ViewStyle>;
  pictureStyle?: StyleProp<ImageStyle>;
  onLoad?: (size: {width: number; height: number}) => void;
  onError?: (event: ImageErrorEventData) => void;
  testID?: string;
  /** Drawn over the picture. */
  children?: ReactNode;
};

/** A picture in its box. It fades in once it is there. */
export const Picture = ({
  uri,
  blurHash,
  fit,
  above = 0.5,
  isUrgent,
  fade = durations.quick,
  blurRadius,
  style,
  pictureStyle,
  onLoad,
  onError,
  testID,
  children,
}: PictureProps) => (
  <View style={style} accessible={false} testID={testID}>
    <Image
      source={uri}
      alt=""
      placeholder={blurHash ? getBlurHashPicture(blurHash) : undefined}
      placeholderContentFit="cover"
      // A card that is used again never shows the picture that it held before.
      recyclingKey={uri}
      contentFit={fit}
      contentPosition={{top: `${100 * above}%`, left: '50%'}}
      priority={isUrgent ? 'high' : 'normal'}
      blurRadius={blurRadius}
      transition={fade}
      style={[styles.picture, pictureStyle]}
      onLoad={({source: {width, height}}) => onLoad?.({width, height})}
      onError={onError}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({picture: {width: '100%', height: '100%'}});
