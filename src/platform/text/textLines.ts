import {type TextLine} from './Text';

type Place = {node: Text; start: number};

/** The lines of a drawn element, as the browser laid them out. */
export function readTextLines(element: HTMLElement, numberOfLines = Infinity): TextLine[] {
  const {width} = getComputedStyle(element);
  const isTransformed = Math.abs(element.getBoundingClientRect().width - parseFloat(width)) > 0.01;
  if (!isTransformed) return readLines(element, numberOfLines);

  // Positions on the page are distorted then, up to nothing at all: read a copy outside.
  const copy = element.cloneNode(true) as HTMLElement;
  Object.assign(copy.style, {position: 'absolute', visibility: 'hidden', maxWidth: 'none', width});
  document.body.append(copy);
  const lines = readLines(copy, numberOfLines);
  copy.remove();
  return lines;
}

function readLines(element: HTMLElement, numberOfLines: number) {
  const {places, text} = textIn(element);
  const box = element.getBoundingClientRect();
  const lineHeight = parseFloat(getComputedStyle(element).lineHeight);
  const range = document.createRange();

  const select = (start: number, end: number) => {
    const first = placeOf(places, start);
    const last = placeOf(places, end - 1);
    range.setStart(first.node, start - first.start);
    range.setEnd(last.node, end - last.start);
    return range;
  };
  const isBelow = (index: number, bottom: number) => {
    for (let at = index; at < text.length; at++) {
      const [rect] = select(at, at + 1).getClientRects();
      if (rect) return (rect.top + rect.bottom) / 2 > bottom;
    }
    return false;
  };
  const endOfLine = (start: number) => {
    const {bottom} = select(start, start + 1).getBoundingClientRect();
    let low = start + 1;
    let high = text.length;
    while (low < high) {
      const middle = (low + high) >> 1;
      if (isBelow(middle, bottom)) high = middle;
      else low = middle + 1;
    }
    return low;
  };

  const lines: TextLine[] = [];
  for (let start = 0; start < text.length;) {
    const end = endOfLine(start);
    const visibleEnd = start + Math.max(1, text.slice(start, end).trimEnd().length);
    const rect = select(start, visibleEnd).getBoundingClientRect();
    const height = lineHeight || rect.height;
    lines.push({
      text: text.slice(start, lines.length + 1 < numberOfLines ? end : undefined),
      x: rect.left - box.left,
      y: (rect.top + rect.bottom - height) / 2 - box.top,
      width: Math.min(rect.width, box.width),
      height,
    });
    if (lines.length === numberOfLines) break;
    start = end;
  }
  return lines;
}

function textIn(element: HTMLElement) {
  const places: Place[] = [];
  let text = '';
  const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const node = walker.currentNode as Text;
    if (!node.data) continue;
    places.push({node, start: text.length});
    text += node.data;
  }
  return {places, text};
}

const placeOf = (places: Place[], index: number) => places.findLast(({start}) => start <= index)!;
