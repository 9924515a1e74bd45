import {clockControls} from '../clock/clock';
import {setHttpTransport} from '../http/httpClient';
import {parseWebVtt} from './parseWebVtt';
import {Subtitles} from './Subtitles';

const FILE = `\uFEFFWEBVTT - made by hand\r
\r
NOTE not shown\r
\r
intro\r
00:01.000 --> 00:02.500 line:80%\r
<v Mara>Don't <i>go</i> &amp; hide\r
\r
01:00:02.500 --> 01:00:04.000\r
Two\r
lines\r
\r
00:05.000 --> 00:04.000\r
ends before it starts\r
\r
broken --> timing\r
lost`;

afterEach(() => {
  clockControls.reset();
  setHttpTransport(network => network);
});

test('a file is read as plain timed texts, whatever else it holds', () => {
  expect(parseWebVtt(FILE)).toEqual([
    {start: 1, end: 2.5, text: "Don't go & hide"},
    {start: 3602.5, end: 3604, text: 'Two\nlines'},
  ]);
});

test('cues come and go with the playhead, at its speed, and follow a jump and a switch of language', async () => {
  const files: Record<string, string> = {
    'https://subs.test/en': 'WEBVTT\n\n00:01.000 --> 00:03.000\nHello',
    'https://subs.test/de': 'WEBVTT\n\n00:01.000 --> 00:03.000\nHallo',
  };
  let losses = 1;
  setHttpTransport(() => async url => {
    if (losses-- > 0) throw new Error('No network');
    return new Response(files[url]);
  });
  let origin = 0;
  const rate = 2;
  let elapsed = 0;
  const texts: string[] = [];
  const subtitles = new Subtitles(
    () => ({position: origin + (elapsed / 1000) * rate, rate}),
    text => texts.push(text),
  );
  const play = async (milliseconds: number) => {
    elapsed += milliseconds;
    await clockControls.advance(milliseconds);
    await new Promise(resolve => setImmediate(resolve));
  };
  subtitles.choose('https://subs.test/en');
  await play(0);
  expect(texts).toEqual([]);
  await play(1_010);
  expect(texts).toEqual(['Hello']);
  subtitles.choose('https://subs.test/de');
  await play(0);
  expect(texts).toEqual(['Hello', '', 'Hallo']);
  origin = 10;
  subtitles.follow();
  expect(texts.at(-1)).toBe('');
  origin = 0;
  subtitles.follow();
  subtitles.choose(null);
  expect(texts.slice(-2)).toEqual(['Hallo', '']);
  subtitles.close();
});
