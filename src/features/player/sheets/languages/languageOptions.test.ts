import {getLanguageOptions} from './languageOptions';

test.each([
  [
    ['fr', 'en', 'ja', 'de'],
    ['English', 'Deutsch', 'Français', '日本語'],
  ],
  [
    ['ja', 'ko', 'en', 'xx'],
    ['English', '日本語', '한국어'],
  ],
  [
    ['he', 'en', 'fr'],
    ['English', 'Français', 'Hebrew'],
  ],
])('%j are offered as %j', (codes, titles) =>
  expect(getLanguageOptions(codes).map(({title}) => title)).toEqual(titles),
);
