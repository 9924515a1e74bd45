import {clearAllConfigOverrides, setConfigOverride} from '#/core/storage/configOverrides';

import {buildSearchFilters, getDubbedClause, getSearchIndexName} from './searchIndex';

afterEach(clearAllConfigOverrides);

test.each([
  ['plain', [], {}, 'status:prod AND isRemoveContentApp:false'],
  ['removed', ['a', 'b_-1'], {}, 'status:prod AND NOT id:a AND NOT id:b_-1 AND isRemoveContentApp:false'],
  [
    'an id that would change the filter',
    ['x OR status:stage', 'a"b'],
    {},
    'status:prod AND NOT id:"x OR status:stage" AND NOT id:"a\\"b" AND isRemoveContentApp:false',
  ],
  [
    'everything',
    ['a'],
    {includesStage: true, dubbedClause: getDubbedClause('es')},
    '(status:prod OR status:stage) AND NOT id:a AND isRemoveContentApp:false AND byteVideoLangs:"es"',
  ],
  [
    'AI series',
    [],
    {withAiSeries: true},
    'status:prod AND (isRemoveContentApp:false OR seriesType:"AI Series")',
  ],
])('the filter: %s', (_, removed, options, expected) => {
  setConfigOverride('remove_content_data', JSON.stringify(removed));
  expect(buildSearchFilters({includesStage: false, ...options})).toBe(expected);
});

test('Hebrew and Arabic search in English, and English needs no dubbing', () => {
  expect([getSearchIndexName('he'), getSearchIndexName('fil')]).toEqual(['series_en', 'series_fil']);
  expect(getDubbedClause('en')).toBe('');
});
