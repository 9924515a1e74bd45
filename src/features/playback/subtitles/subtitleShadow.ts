import {moderateScale} from '#/core/scaling/scaling';
import {getTextShadow} from '#/platform/text/textShadow';

/** Keeps subtitles readable on any picture. */
export const getSubtitleShadow = () =>
  getTextShadow({color: 'rgba(0, 0, 0, 0.8)', y: 1, radius: moderateScale(6)});
