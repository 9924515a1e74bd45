import {readLocale} from './deviceModel.web';

test.each([
  ['de', {language: 'de'}],
  ['en-US', {language: 'en', region: 'US'}],
  ['zh-Hans-CN', {language: 'zh', script: 'Hans', region: 'CN'}],
  ['es-419', {language: 'es', region: '419'}],
  ['en-US@posix', {language: 'en', region: 'US'}],
  ['', {language: 'en'}],
])('a browser in "%s"', (language, locale) => {
  Object.defineProperty(globalThis, 'navigator', {value: {language}, configurable: true});
  expect(readLocale()).toEqual(locale);
});
