import {type EpisodeRecord} from '#/core/records/EpisodeRecord';

import {resolveVideoSource} from './resolveVideoSource';
import {replaceUrlHost, replaceUrlPath} from './simulateFailure';
import {type SourceSettings} from './SourceSettings';

const settings: SourceSettings = {
  isConfigReady: true,
  isLocalVideoOn: false,
  language: 'de',
  quality: '720p',
  audioLang: 'default',
  failingCopy: null,
  failsSilently: false,
};

const episode: EpisodeRecord = {
  id: 'e',
  chapterId: 'e',
  position: 1,
  videoUrl: 'https://plain.example/old.mp4',
  videoUrls: {en: 'https://plain.example/en.mp4', es: 'https://plain.example/es.mp4'},
  byteVideoUrls: {'720p': 'https://byte.example/720.mp4'},
  posterUrl: 'poster',
  bytePosterUrl: 'byte poster',
};
const dubbed: EpisodeRecord = {
  ...episode,
  byteLocalizedVideoUrls: {
    en: {'720p': 'https://byte.example/en.mp4', vid: 'v-en'},
    es: {'720p': 'https://byte.example/es.mp4', vid: 'v-es', bytePosterUrl: 'es poster'},
  },
};

test.each([
  ['the vendor’s copy', episode, {}, false, 'byte.example/720.mp4', 'de'],
  [
    'the plain copy before configuration',
    episode,
    {isConfigReady: false},
    false,
    'plain.example/en.mp4',
    'de',
  ],
  ['the plain copy in a quality that the vendor lacks', episode, {quality: '1080p'}, false, 'en.mp4', 'de'],
  ['English where the app’s language is not dubbed', dubbed, {}, false, 'byte.example/en.mp4', 'en'],
  ['the chosen language', dubbed, {audioLang: 'es'}, false, 'byte.example/es.mp4', 'es'],
  ['the plain copy while the vendor’s is avoided', episode, {}, true, 'plain.example/en.mp4', 'de'],
  ['a missing file for a tester', episode, {failingCopy: 'byte'}, false, 'byte.example/missing', 'de'],
  ['the copy that a tester left alone', episode, {failingCopy: 'aws'}, false, 'byte.example/720.mp4', 'de'],
] as const)('an episode plays %s', (_, record, changed, avoidByteCdn, address, language) => {
  const qualities = {
    ...record,
    byteVideoUrls: {...record.byteVideoUrls, '540p': 'https://byte.example/720.mp4'},
  };
  const source = resolveVideoSource(qualities, {...settings, ...changed}, {avoidByteCdn});
  expect(source.copies[0]?.url).toContain(address);
  expect(source.audioLanguage).toBe(language);
});

test('the plain copy speaks the language that the vendor’s would', () => {
  const spanish = {...settings, audioLang: 'es'};
  expect(resolveVideoSource(dubbed, spanish)).toMatchObject({
    copies: [
      {kind: 'byte', url: 'https://byte.example/es.mp4', vid: 'v-es'},
      {kind: 'aws', url: 'https://plain.example/es.mp4', vid: ''},
    ],
    posterUrl: 'es poster',
  });
  const {es: _, ...others} = dubbed.videoUrls!;
  expect(resolveVideoSource({...dubbed, videoUrls: others}, spanish, {avoidByteCdn: true}).copies).toEqual([
    expect.objectContaining({kind: 'byte'}),
  ]);
});

test('only web addresses are made to fail', () => {
  expect(replaceUrlHost('HTTPS://a.example:1/b?c', 'd')).toBe('HTTPS://d/b?c');
  expect(replaceUrlPath('http://a.example?c', '/d')).toBe('http://a.example/d');
  expect(replaceUrlPath('/assets/a.mp4', '/d')).toBe('/assets/a.mp4');
});
