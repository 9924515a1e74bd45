export type Cue = {start: number; end: number; text: string};

const TIMING = /^(?:(\d{2,}):)?(\d\d):(\d\d\.\d{3})[ \t]+-->[ \t]+(?:(\d{2,}):)?(\d\d):(\d\d\.\d{3})/;
const ENTITIES: Record<string, string> = {
  amp: '&',
  lt: '<',
  gt: '>',
  quot: '"',
  nbsp: '\u00a0',
  lrm: '\u200e',
  rlm: '\u200f',
};

/** The cues of a WebVTT file as plain text; notes, styles and what can't be read are left out. */
export function parseWebVtt(file: string): Cue[] {
  const cues: Cue[] = [];
  for (const block of file.replace(/\r\n?/g, '\n').split(/\n{2,}/)) {
    const lines = block.trim().split('\n');
    const timingLine = lines.findIndex(line => line.includes('-->'));
    const timing = TIMING.exec(lines[timingLine]?.trim() ?? '');
    if (!timing) continue;
    const start = seconds(timing[1], timing[2], timing[3]);
    const end = seconds(timing[4], timing[5], timing[6]);
    const text = plainText(lines.slice(timingLine + 1).join('\n'));
    if (end > start && text) cues.push({start, end, text});
  }
  return cues;
}

const seconds = (hours = '0', minutes = '0', rest = '0') =>
  Number(hours) * 3600 + Number(minutes) * 60 + Number(rest);

const plainText = (text: string) =>
  text.replace(/<[^>]*>/g, '').replace(/&(\w+);/g, (entity, name: string) => ENTITIES[name] ?? entity);
