import {type TextStyle} from 'react-native';

import type {TextMeasurement} from './measureText';
import {readTextLines} from './textLines';

let ruler: HTMLElement | undefined;

function createRuler() {
  const element = document.createElement('div');
  element.ariaHidden = 'true';
  Object.assign(element.style, {
    position: 'absolute',
    top: 0,
    width: 'max-content',
    visibility: 'hidden',
    pointerEvents: 'none',
    whiteSpace: 'pre-wrap',
    overflowWrap: 'break-word',
    contain: 'layout style',
  });
  return document.body.appendChild(element);
}

const pixels = (value?: number) => (value === undefined ? '' : `${value}px`);

export function measureText(text: string, style: TextStyle, maxWidth?: number): TextMeasurement {
  ruler ??= createRuler();
  Object.assign(ruler.style, {
    fontFamily: style.fontFamily ?? '',
    fontSize: pixels(style.fontSize ?? 14),
    fontWeight: style.fontWeight ?? '',
    fontStyle: style.fontStyle ?? '',
    lineHeight: pixels(style.lineHeight),
    letterSpacing: pixels(style.letterSpacing),
    textTransform: style.textTransform ?? '',
    maxWidth: pixels(maxWidth),
  });
  ruler.textContent = text;
  const {width, height} = ruler.getBoundingClientRect();
  return {width, height, lines: readTextLines(ruler)};
}
