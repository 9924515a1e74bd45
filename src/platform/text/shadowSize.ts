import {PixelRatio} from 'react-native';

/** Android counts the shadows of texts, unlike all else, in the screen's own pixels. */
export const shadowSize = (size: number) => PixelRatio.getPixelSizeForLayoutSize(size);
