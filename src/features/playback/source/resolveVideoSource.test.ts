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
const override = {quality: '720p', audioLang: 'default'};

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
  ['the vendor’s copy', episode, {}, null, 'byte.example/720.mp4', 'de'],
  [
    'the plain copy before configuration',
    episode,
    {isConfigReady: false},
    null,
    'plain.example/en.mp4',
    'de',
  ],
  ['the plain copy in a quality that the vendor lacks', episode, {quality: '1080p'}, null, 'en.mp4', 'de'],
  ['English where the app’s language is not dubbed', dubbed, {}, null, 'byte.example/en.mp4', 'en'],
  ['the chosen language', dubbed, {audioLang: 'es'}, null, 'byte.example/es.mp4', 'es'],
  ['the plain copy after a failure', episode, {}, override, 'plain.example/en.mp4', 'de'],
  ['the vendor’s copy again in another quality', dubbed, {quality: '540p'}, override, '720.mp4', 'en'],
  ['a missing file for a tester', episode, {failingCopy: 'byte'}, null, 'byte.example/missing', 'de'],
  ['the copy that a tester left alone', episode, {failingCopy: 'aws'}, null, 'byte.example/720.mp4', 'de'],
] as const)('an episode plays %s', (_, record, changed, forced, address, language) => {
  const qualities = {
    ...record,
    byteVideoUrls: {...record.byteVideoUrls, '540p': 'https://byte.example/720.mp4'},
  };
  const source = resolveVideoSource(qualities, {...settings, ...changed}, forced);
  expect(source.videoUrl).toContain(address);
  expect(source.audioLanguage).toBe(language);
});

test('the plain copy speaks the language that the vendor’s would', () => {
  const spanish = {...settings, audioLang: 'es'};
  const forced = {quality: '720p', audioLang: 'es'};
  expect(resolveVideoSource(dubbed, spanish, forced)).toMatchObject({
    videoUrl: 'https://plain.example/es.mp4',
    source: 'aws',
    vid: '',
    posterUrl: 'es poster',
  });
  const {es: _, ...others} = dubbed.videoUrls!;
  expect(resolveVideoSource({...dubbed, videoUrls: others}, spanish, forced)).toMatchObject({
    source: 'byte',
    hasAwsCopy: false,
  });
});

test('only web addresses are made to fail', () => {
  expect(replaceUrlHost('HTTPS://a.example:1/b?c', 'd')).toBe('HTTPS://d/b?c');
  expect(replaceUrlPath('http://a.example?c', '/d')).toBe('http://a.example/d');
  expect(replaceUrlPath('/assets/a.mp4', '/d')).toBe('/assets/a.mp4');
});
