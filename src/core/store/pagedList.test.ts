import {getNextPage} from './pagedList';

const end = 'last document';

test.each([
  ['starts with the first one', {isLoading: false, totalCount: null, readCount: 0, end: null}, null],
  ['waits for the one being read', {isLoading: true, totalCount: 9, readCount: 5, end}, undefined],
  ['follows the last one', {isLoading: false, totalCount: 9, readCount: 5, end}, end],
  ['ends with the last document', {isLoading: false, totalCount: 9, readCount: 9, end}, undefined],
  [
    'ends where a list has become shorter',
    {isLoading: false, totalCount: 9, readCount: 5, end: null},
    undefined,
  ],
  ['finds nothing in an empty list', {isLoading: false, totalCount: 0, readCount: 0, end: null}, undefined],
])('the next page %s', (_, read, next) => {
  expect(getNextPage(read)).toBe(next);
});
