import {theme} from '#/core/theme/theme';

const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';
/** A mean is greyer than the picture looks. */
const SATURATION = 1.5;
/** As bright as a ground for white texts may be. */
const BRIGHTEST = 72;

/** The mean colour of a picture, which its blur hash begins with, made a dark ground. */
export function getAmbientColor(blurHash?: string) {
  if (!blurHash || blurHash.length < 6) return theme.bgPrimary;
  const mean = [...blurHash.slice(2, 6)].reduce((value, digit) => value * 83 + DIGITS.indexOf(digit), 0);
  const means = [mean >> 16, (mean >> 8) & 255, mean & 255];
  const grey = means.reduce((sum, channel) => sum + channel) / 3;
  const channels = means.map(channel => Math.max(0, grey + (channel - grey) * SATURATION));
  const scale = BRIGHTEST / Math.max(BRIGHTEST, ...channels);
  return `#${channels.map(channel => toHex(channel * scale)).join('')}`;
}

const toHex = (channel: number) => Math.round(channel).toString(16).padStart(2, '0');
