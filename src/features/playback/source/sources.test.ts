import {type EpisodeRecord} from '#/core/records/EpisodeRecord';

import {getAvailableAudioLanguages, resolveVideoTrack} from './audioLanguages';
import {getHistoryResumeTimeSec} from './getHistoryResumeTimeSec';
import {resolveDownloadSource} from './resolveDownloadSource';

const episode = (fields: Partial<EpisodeRecord>): EpisodeRecord => ({
  id: 'a1',
  chapterId: 'a1',
  position: 1,
  videoUrl: 'plain',
  vid: 'v',
  byteVideoUrls: {'720p': 'byte-720'},
  ...fields,
});
const dubbed = episode({
  byteLocalizedVideoUrls: {
    es: {'720p': 'es-720', vid: 'v-es'},
    en: {'720p': 'en-720', '540p': 'en-540'},
  },
});

test.each([
  [{}, 'default', 'fr', {language: 'fr', useLocalized: false}],
  [{byteLocalizedVideoUrls: {en: {}}}, 'es', 'fr', {language: 'fr', useLocalized: false}],
  [{byteLocalizedVideoUrls: {es: {}}}, 'default', 'fr', {language: 'en', useLocalized: true}],
  [{byteLocalizedVideoUrls: {es: {}}}, 'es', 'fr', {language: 'es', useLocalized: true}],
])('the track of %j with the setting %s in an app in %s', (fields, setting, appLanguage, track) => {
  expect(resolveVideoTrack(episode(fields), setting, appLanguage, true, false)).toEqual(track);
});

test('an episode dubbed in one other language can be heard in English too', () => {
  expect(getAvailableAudioLanguages(episode({byteLocalizedVideoUrls: {es: {}}}))).toEqual(['en', 'es']);
});

test.each([
  ['the quality of the wanted language', dubbed, '720p', 'es', true, {url: 'es-720', vid: 'v-es'}],
  ['English before the undubbed copy', dubbed, '540p', 'es', true, {url: 'en-540', vid: 'v-es'}],
  ['the plain copy for an unknown quality', dubbed, '1080p', 'es', true, {url: 'plain', vid: 'v-es'}],
  ['no dubbed copy before configuration', dubbed, '720p', 'es', false, {url: 'byte-720', vid: 'v'}],
  ['no language of an undubbed episode', episode({}), '720p', 'es', true, {url: 'byte-720', vid: 'v'}],
])('a download takes %s', (_, record, quality, audioLang, isConfigReady, source) => {
  const settings = {quality, audioLang, appLanguage: 'en', isConfigReady};
  expect(resolveDownloadSource(record, settings)).toEqual(source);
});

test('an episode resumes only where the history points', () => {
  const at = (episodeIndex: number, finished = false, isLast = false) =>
    getHistoryResumeTimeSec({
      watchHistory: {currentEpisode: 3, finished, episodes: [{currentEpisode: 3, time: 42} as never]},
      episodeIndex,
      countTrailers: 1,
      isLast,
    });
  expect([at(3), at(2), at(3, true), at(3, true, true)]).toEqual([42, undefined, 42, undefined]);
});
