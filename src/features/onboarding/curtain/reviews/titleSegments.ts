export type TitleSegment = {text: string; isAccent: boolean};

const MARKED = /^(.*?)<0>(.*?)<\/0>(.*)$/s;

/** A title's translation marks what is to shine: "Stories that <0>last</0>". Without a mark all of it does. */
export function parseTitleSegments(title: string): TitleSegment[] {
  const parts = MARKED.exec(title);
  if (!parts) return [{text: title, isAccent: true}];
  return parts
    .slice(1)
    .map((text, index) => ({text, isAccent: index === 1}))
    .filter(({text}) => text !== '');
}

/** The segments of one of the lines into which a text was broken, which begins at `start`. */
export function cutSegments(
  segments: readonly TitleSegment[],
  start: number,
  length: number,
): TitleSegment[] {
  let before = 0;
  return segments.flatMap(({text, isAccent}) => {
    const from = start - before;
    before += text.length;
    const cut = text.slice(Math.max(0, from), Math.max(0, from + length));
    return cut ? [{text: cut, isAccent}] : [];
  });
}
