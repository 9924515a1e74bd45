import {PixelRatio, type TextStyle} from 'react-native';

export type TextShadow = {color: string; radius: number; x?: number; y?: number};

/**
 * Android counts the shadows of texts, unlike all else, in the screen's own pixels, and cuts them off at the text's
 * upper and lower edge: they need room there, in whole pixels.
 */
export function getTextShadow({color, radius, x = 0, y = 0}: TextShadow): TextStyle {
  const room = PixelRatio.roundToNearestPixel(radius);
  const density = PixelRatio.get();
  return {
    marginVertical: -room,
    paddingVertical: room,
    textShadowColor: color,
    textShadowOffset: {width: x * density, height: y * density},
    textShadowRadius: radius * density,
  };
}
