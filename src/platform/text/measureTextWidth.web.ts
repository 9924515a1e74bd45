import {type TextStyle} from 'react-native';

const context = document.createElement('canvas').getContext('2d');

const loadedFonts = new Set<string>();

/** Of a text on one line, without drawing it: laying out a page takes long. Not before its font has come. */
export function measureTextWidth(
  text: string,
  {fontFamily, fontWeight, fontSize, letterSpacing = 0}: TextStyle,
) {
  const font = `${fontWeight} ${fontSize}px ${fontFamily}`;
  if (!context || (!loadedFonts.has(font) && !document.fonts.check(font))) return undefined;
  loadedFonts.add(font);
  Object.assign(context, {font, letterSpacing: `${letterSpacing}px`});
  return context.measureText(text).width;
}
