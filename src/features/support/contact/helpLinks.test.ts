import {getFaqUri, getHelpCenterUri} from './helpLinks';

test.each([
  ['en', 'en'],
  ['es', 'es'],
  ['pt', 'pt-BR'],
  ['pt-PT', 'pt-BR'],
  ['de', 'en'],
  ['fil', 'en'],
  ['', 'en'],
  [null, 'en'],
])('the help centre for "%s" is "%s"', (language, segment) =>
  expect(getHelpCenterUri(language)).toMatch(new RegExp(`/${segment}/$`)),
);

test('the questions stand below the help centre', () =>
  expect(getFaqUri('fr')).toBe(`${getHelpCenterUri('fr')}collections/faq`));
