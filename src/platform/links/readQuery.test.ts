import {readQuery} from './readQuery';

test.each([
  ['lumvexa://launch?isTester=true&rcj_a={"b":1}#part', {isTester: 'true', rcj_a: '{"b":1}'}],
  ['?name=a%20b+c&equation=a=b&flag', {name: 'a b+c', equation: 'a=b', flag: ''}],
  ['?broken=%E0%A4%A&good=1&=nameless&good=2', {good: '2'}],
  ['https://host/path', {}],
])('%s', (url, parameters) => {
  expect(readQuery(url)).toEqual(parameters);
});
