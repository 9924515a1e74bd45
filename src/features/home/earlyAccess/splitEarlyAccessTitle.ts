const TAGS = /<\/?\d+>/g;

/** The part of a text between <n> and </n>, and where it is. */
function findPart(text: string, number: 0 | 1) {
  const found = new RegExp(`<${number}>(.*?)</${number}>`, 's').exec(text);
  return found && {start: found.index, end: found.index + found[0].length, text: found[1]!.replace(TAGS, '')};
}

/** A marked-up translation as the part that shines and the plain one, in the language's own order. */
export function splitEarlyAccessTitle(text: string) {
  const accent = findPart(text, 0);
  if (!accent) return {accent: text.replace(TAGS, ''), rest: '', isAccentFirst: true};
  const rest = findPart(text, 1);
  if (!rest || (rest.start > accent.start && rest.start < accent.end))
    return {accent: accent.text, rest: '', isAccentFirst: true};
  return {accent: accent.text, rest: rest.text, isAccentFirst: !rest.text || rest.start > accent.start};
}
