import {flushSync} from 'react-dom';

import {type TextLine} from './Text';
import {readTextLines} from './textLines';

type FittedText = {
  element: HTMLElement;
  fontSize: number;
  numberOfLines?: number;
  shrinks: boolean;
  minimumFontScale?: number;
  onLines?: (lines: TextLine[]) => void;
};

type Entry = {text: FittedText; width: number; room: number; lines?: string};

const SIZE_STEP = 0.5;
const SMALLEST_SIZE = 4;
const ROUNDING = 0.01;

const entries = new Map<Element, Entry>();
const waiting = new Set<Entry>();

const roomOf = (element: Element) => element.parentElement?.clientWidth ?? 0;

const widthChanges = new ResizeObserver(changes => {
  for (const {target} of changes)
    for (const element of [target, ...target.children]) {
      const entry = entries.get(element);
      const isFitted = entry?.width === element.clientWidth && entry.room === roomOf(element);
      // Fitting changes the height, which the browser takes for a loop when it happens in here.
      if (entry && !isFitted) requestAnimationFrame(() => refit(entry));
    }
});

document.fonts.addEventListener('loadingdone', () => entries.forEach(refit));

/** Fits and reports a drawn text before it is painted, and again when its width or the fonts change. */
export function fitText(text: FittedText) {
  const entry = entries.get(text.element);
  if (entry) {
    entry.text = text;
    refit(entry);
  } else {
    const added = {text, width: 0, room: 0};
    entries.set(text.element, added);
    widthChanges.observe(text.element);
    // A text that has shrunk may be as wide as itself: only what is around it tells of more room.
    if (text.shrinks && text.element.parentElement) widthChanges.observe(text.element.parentElement);
    refit(added);
  }
}

export function forgetText(element: HTMLElement) {
  widthChanges.unobserve(element);
  entries.delete(element);
}

function refit(entry: Entry) {
  if (!waiting.size) queueMicrotask(fitWaiting);
  waiting.add(entry);
}

/** All texts of a commit together, so that the browser lays out once a round, not once a text. */
function fitWaiting() {
  const batch = [...waiting].filter(({text}) => entries.has(text.element));
  waiting.clear();
  shrink(batch.map(({text}) => text).filter(({shrinks}) => shrinks));

  const reports: (() => void)[] = [];
  for (const entry of batch) {
    const {element, numberOfLines, onLines} = entry.text;
    entry.width = element.clientWidth;
    entry.room = roomOf(element);
    const isDisplayed = element.getClientRects().length > 0;
    if (!onLines || !isDisplayed) continue;
    const lines = readTextLines(element, numberOfLines || undefined);
    const summary = JSON.stringify(lines);
    if (summary === entry.lines) continue;
    entry.lines = summary;
    reports.push(() => onLines(lines));
  }
  // What the listeners change is drawn before the browser paints.
  if (reports.length) flushSync(() => reports.forEach(report => report()));
}

/** Finds the largest size at which each text fits, by halving. */
function shrink(texts: FittedText[]) {
  // In whole steps: sizes are fractions, whose sums and differences needn't meet.
  let open = texts.map(text => {
    const {fontSize, minimumFontScale} = text;
    const smallest = Math.min(minimumFontScale ? fontSize * minimumFontScale : SMALLEST_SIZE, fontSize);
    const high = Math.ceil((fontSize - smallest) / SIZE_STEP);
    const draw = (steps: number) => {
      text.element.style.fontSize = `${Math.min(smallest + steps * SIZE_STEP, fontSize)}px`;
    };
    return {text, draw, low: 0, high, steps: high};
  });
  while (open.length) {
    for (const {draw, steps} of open) draw(steps);
    const fits = open.map(({text, low, steps}) => steps <= low || isWhole(text));
    open = open.filter((search, index) => {
      if (fits[index]) search.low = search.steps;
      else search.high = search.steps - 1;
      search.steps = Math.ceil((search.low + search.high) / 2);
      if (search.low < search.high) return true;
      search.draw(search.low);
      return false;
    });
  }
}

function isWhole({element, numberOfLines, fontSize}: FittedText) {
  const style = getComputedStyle(element);
  const lineHeight = parseFloat(style.lineHeight) || fontSize;
  // Letters may reach a little out of their line; a line too many is a whole line.
  if (element.scrollHeight - element.clientHeight > lineHeight / 2) return false;
  if (numberOfLines !== 1) return true;
  if (element.scrollWidth > element.clientWidth) return false;
  // Those are rounded: at half a pixel too much the browser already draws an ellipsis.
  const range = document.createRange();
  range.selectNodeContents(element);
  const {width} = element.getBoundingClientRect();
  const scale = width / (parseFloat(style.width) || 1);
  const padding = parseFloat(style.paddingLeft) + parseFloat(style.paddingRight);
  return range.getBoundingClientRect().width <= width - padding * scale + ROUNDING;
}
