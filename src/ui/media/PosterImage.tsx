import {type ImageContentFit, type ImageErrorEventData, type ImageStyle} from 'expo-image';
import {useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {SkeletonLoader} from '#/ui/effects/SkeletonLoader';

import {Picture} from './Picture';
import {getBlurRadius} from './pictureBlur';
import {usePictureRetry} from './usePictureRetry';

type Props = {
  uri?: string;
  /** Of the box and of the picture in it. */
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  resizeMode?: ImageContentFit;
  hideSkeletonLoader?: boolean;
  additionalSkeletonContainerStyle?: StyleProp<ViewStyle>;
  blur?: number;
  /** The width to which the picture is cut before the blur. */
  resize?: number;
  onImageLoadSuccess?: (size: {width: number; height: number}) => void;
  onImageLoadFailure?: (event: ImageErrorEventData) => void;
  /** Stands in for the picture until it is there, in place of the skeleton. */
  blurHash?: string;
  testID?: string;
};

/** A series' picture, still or moving, with a skeleton until it is there. */
export function PosterImage({
  uri,
  style,
  imageStyle,
  imageContainerStyle,
  resizeMode = 'cover',
  hideSkeletonLoader = false,
  additionalSkeletonContainerStyle,
  blur,
  resize,
  onImageLoadSuccess,
  onImageLoadFailure,
  blurHash,
  testID,
}: Props) {
  const [loadedUri, setLoadedUri] = useState<string>();
  const isLoaded = loadedUri === (uri ?? '');
  const {attempt, handleFailure} = usePictureRetry();
  return (
    <Picture
      key={attempt}
      uri={uri}
      blurHash={blurHash}
      fit={resizeMode}
      blurRadius={getBlurRadius(blur, resize)}
      style={[style, styles.box, imageContainerStyle]}
      pictureStyle={imageStyle}
      onLoad={size => {
        setLoadedUri(uri ?? '');
        onImageLoadSuccess?.(size);
      }}
      onError={event => {
        handleFailure();
        onImageLoadFailure?.(event);
      }}
      testID={testID}
    >
      {!isLoaded && !blurHash && !hideSkeletonLoader && (
        <SkeletonLoader additionalContainerStyle={additionalSkeletonContainerStyle} />
      )}
    </Picture>
  );
}

const styles = StyleSheet.create({box: {overflow: 'hidden'}});
