import {cutSegments, parseTitleSegments} from './titleSegments';

const toText = (title: string) =>
  parseTitleSegments(title).map(({text, isAccent}) => (isAccent ? `[${text}]` : text));

test.each([
  ['plain', ['[plain]']],
  ['<0>all</0>', ['[all]']],
  ['that <0>last</0>', ['that ', '[last]']],
  ['a\n<0>b\nc</0> d <0>e</0>', ['a\n', '[b\nc]', ' d <0>e</0>']],
])('%j', (title, segments) => expect(toText(title)).toEqual(segments));

test('lines take their part of each segment', () => {
  const segments = parseTitleSegments('one <0>two three</0> four');
  const cut = (start: number, length: number) => cutSegments(segments, start, length).map(({text}) => text);
  expect(cut(0, 8)).toEqual(['one ', 'two ']);
  expect(cut(8, 10)).toEqual(['three', ' four']);
});
