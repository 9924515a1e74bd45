import {crashReports} from '#/platform/crashReporter/crashReporter';

import {clearAllConfigOverrides, getAlternativeConfigsSummary, setConfigOverride} from './configOverrides';
import {LocalStorage} from './LocalStorage';
import {storage} from './storage';

beforeEach(() => LocalStorage.clearStorage());
afterEach(() => {
  jest.restoreAllMocks();
  crashReports.clear();
});

test('missing values', () => {
  expect(LocalStorage.getBoolean('lastPlace')).toBe(false);
  expect(LocalStorage.getNumber('lastPlace')).toBeUndefined();
  expect(LocalStorage.getString('lastPlace')).toBeUndefined();
  expect(LocalStorage.removeItemFromStorage('lastPlace')).toBe(false);
});

test('a failing store is reported and reads as empty', () => {
  LocalStorage.saveToStorage('lastPlace', 'text');
  const fail = () => {
    throw new Error('disk');
  };
  jest.spyOn(storage, 'getString').mockImplementation(fail);
  jest.spyOn(storage, 'getAllKeys').mockImplementation(fail);
  expect(LocalStorage.getString('lastPlace')).toBeUndefined();
  expect(LocalStorage.getAllKeys()).toEqual([]);
  expect(crashReports.errors().map(({id}) => id)).toEqual([
    'localStorageGetStringFailed',
    'localStorageGetAllKeysFailed',
  ]);
});

test('clearing the configuration overrides leaves everything else', () => {
  LocalStorage.saveToStorage('installDate', 1);
  setConfigOverride('enable_movies', 'TRUE');
  setConfigOverride('search_tags', '');
  expect(getAlternativeConfigsSummary()).toEqual({
    count: 2,
    configs: {enable_movies: 'TRUE', search_tags: ''},
  });
  clearAllConfigOverrides();
  expect(getAlternativeConfigsSummary()).toEqual({count: 0, configs: {}});
  expect(LocalStorage.getNumber('installDate')).toBe(1);
});
