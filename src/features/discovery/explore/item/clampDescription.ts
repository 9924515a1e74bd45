/** As laid out; a hard line break stands at the end. */
export type TextLine = {text: string; width: number};

type Options = {
  lines: readonly TextLine[];
  maxLines: number;
  /** Of a line. */
  availableWidth: number;
  /** Of what follows a text that was cut. */
  tailWidth: number;
  /** Something follows a whole text, too. */
  alwaysShowsTail: boolean;
};

/** Of the free room a line takes, since characters differ in width. */
const USED_ROOM = 0.8;
const SPARE_CHARACTERS = 2;

/** As much of a measured text as fits into the lines, with room for its tail. */
export function clampDescription({lines, maxLines, availableWidth, tailWidth, alwaysShowsTail}: Options) {
  const kept = lines.slice(0, maxLines);
  const last = kept.at(-1);
  if (!last) return {text: '', isTruncated: false};
  const isOver = lines.length > maxLines;
  const characters = lines.reduce((sum, {text}) => sum + text.length, 0);
  const width = lines.reduce((sum, line) => sum + line.width, 0);
  const characterWidth = Math.max(1, width / Math.max(1, characters));

  const reserved = isOver || alwaysShowsTail ? tailWidth + SPARE_CHARACTERS * characterWidth : 0;
  const room = (availableWidth - reserved - last.width) / characterWidth;
  const rest = lines
    .slice(maxLines)
    .map(({text}) => text)
    .join('');
  const continuation = last.text.endsWith('\n') ? '' : rest.split('\n', 1)[0]!;
  const length = last.text.length + Math.floor(room < 0 ? room : room * USED_ROOM);
  const lastText = (last.text + continuation).slice(0, Math.max(0, length));
  const before = kept.slice(0, -1).map(({text}) => text);
  return {
    text: [...before, lastText].join('').trimEnd(),
    isTruncated: isOver || lastText.length < last.text.length,
  };
}
