import {getTextShadow} from '#/platform/text/textShadow';

/** Keeps texts readable on any picture. */
export const textShadow = getTextShadow({color: 'rgba(0, 0, 0, 0.9)', y: 1, radius: 3});
