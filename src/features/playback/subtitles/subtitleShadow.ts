import {type TextStyle} from 'react-native';

import {moderateScale} from '#/core/scaling/scaling';
import {shadowSize} from '#/platform/text/shadowSize';

/** Keeps subtitles readable on any picture. Android cuts it off at the text's edges: it needs room there. */
export function getSubtitleShadow(): TextStyle {
  const radius = moderateScale(6);
  return {
    marginVertical: -radius,
    paddingVertical: radius,
    textShadowColor: 'rgba(0, 0, 0, 0.8)',
    textShadowOffset: {width: 0, height: shadowSize(1)},
    textShadowRadius: shadowSize(radius),
  };
}
