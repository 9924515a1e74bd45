import {type TextStyle} from 'react-native';

const context = document.createElement('canvas').getContext('2d');

const loadedFonts = new Set<string>();
/** By font and text. */
const widths = new Map<string, number>();

/** Of a text on one line, without drawing it: laying out a page takes long. Not before its font has come. */
export function measureTextWidth(
  text: string,
  {fontFamily, fontWeight, fontSize, letterSpacing = 0}: TextStyle,
) {
  const font = `${fontWeight} ${fontSize}px ${fontFamily}`;
  if (!context || (!loadedFonts.has(font) && !document.fonts.check(font))) return undefined;
  loadedFonts.add(font);
  const key = `${font}|${letterSpacing}|${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    Object.assign(context, {font, letterSpacing: `${letterSpacing}px`});
    widths.set(key, (width = context.measureText(text).width));
  }
  return width;
}
