/*
 * Table-driven checks of the link helpers, from splitting a link into pairs up to the whole
 * conversion record. The rows pin edge cases in which two rules meet, such as encoding with
 * splitting or candidate order with key length.
 */
import {findPhKeyMatch} from './findPhKeyMatch';
import {parseDeepLinkValueToDict, readLinkPairs, stripLinkCredentials} from './linkParameters';
import {extractAfDpSeriesKey, extractCustomSchemeSeriesKey, extractSeriesKeyFromDeepLink} from './seriesKeys';
import {toConversionData} from './toConversionData';

// "b=" lacks a value and "=c" a key, so both drop out. "d=e=f" splits into three parts of which
// two are read. A repeated key keeps its last value, and values stay percent-encoded.
test.each([
  ['data?a=1&b=&=c&d=e=f', {a: '1', d: 'e'}],
  ['lumvexa://app/series/abc?x=1?y=2', {x: '1'}],
  ['x?a=1&a=2', {a: '2'}],
  ['data?email=a%40b.c', {email: 'a%40b.c'}],
  ['no pairs', {}],
  ['', {}],
])('the pairs of %s', (link, pairs) => expect(readLinkPairs(link)).toEqual(pairs));

// "100%" can't be decoded, so the text is split as it stands instead of throwing.
test.each([
  ['data%3Fa%3D1%26c%3D3', {a: '1', c: '3'}],
  ['data?a=100%', {a: '100%'}],
])('the pairs of the encoded %s', (link, pairs) => expect(parseDeepLinkValueToDict(link)).toEqual(pairs));

// The key ends at the first character that is no letter, digit or underscore, hence "ab". The
// stray "%" at the end does no harm because just complete escapes are decoded.
test.each([
  [extractSeriesKeyFromDeepLink, 'lumvexa://series/abc_12?x=1', 'abc_12'],
  [extractSeriesKeyFromDeepLink, 'lumvexa://series/ab-cd', 'ab'],
  [extractSeriesKeyFromDeepLink, 'lumvexa://series/', undefined],
  [extractSeriesKeyFromDeepLink, 'a%2Fseries%2Fxyz', undefined],
  [extractAfDpSeriesKey, 'a%2Fseries%2Fxyz%', 'xyz'],
  [extractCustomSchemeSeriesKey, 'lumvexa://series/abc', 'abc'],
  [extractCustomSchemeSeriesKey, 'lumvexa://app?to=/series/abc', undefined],
  [extractCustomSchemeSeriesKey, 'https://lumvexa.example/series/abc', undefined],
])('%p of %s', (extract, link, key) => expect(extract(link)).toBe(key));

// Taking a token out returns the decoded text, so "%40" turns into "@"; a link without one comes
// back untouched.
test.each([
  ['data?email=a%40b.c&custom_token=SECRET&content_id=7', 'data?email=a@b.c&content_id=7'],
  ['lumvexa://login?custom_token=SECRET', 'lumvexa://login?'],
  ['lumvexa%3A%2F%2Flogin%3Fcustom_token%3DSECRET%26a%3D1', 'lumvexa://login?a=1'],
  ['data?email=a%40b.c', 'data?email=a%40b.c'],
])('%s without its sign-in token', (link, stripped) => expect(stripLinkCredentials(link)).toBe(stripped));

// Candidate order outranks key length: "sum_x" settles on "sum" before "summer_y" is looked at.
// Keys of equal length keep the order of the entries.
test.each([
  [{sum: 'A', summer: 'B'}, ['summer_sale'], 'B'],
  [{sum: 'A', summer: 'B'}, [undefined, 'sum_x', 'summer_y'], 'A'],
  [{abc: 'A', xyz: 'B'}, ['xyz_abc'], 'A'],
  [undefined, ['sum'], undefined],
])('the series of campaign %p %p', (keys, names, id) => expect(findPhKeyMatch(keys, names)?.[1]).toBe(id));

// toEqual passes over undefined fields, so a row lists just the filled ones.
test.each([
  [
    'a login link',
    {deep_link_value: 'data?email=a%40b.c&custom_token=T&content_id=one&order=4&lang=de'},
    {email: 'a@b.c', custom_token: 'T', content_id: 'one', order: 4, lang: 'de'},
  ],
  ['a link encoded as a whole', {deep_link_value: 'data%3Fscreen%3DME'}, {screen: 'ME'}],
  [
    'a short link',
    {c: 'spring', pid: 'ads', adset: 'set'},
    {utmCampaign: 'spring', utmSource: 'ads', adSet: 'set'},
  ],
  ['a path', {af_dp: 'lumvexa%3A%2F%2Fseries%2Fabc'}, {deepLinkSeriesKey: 'abc'}],
  ["the creator's title", {deep_link_value: 'glassconductor'}, {deepLinkSeriesKey: 'glassconductor'}],
  [
    "the creator's campaign",
    {campaign: 'kelvoran_spring'},
    {utmCampaign: 'kelvoran_spring', screen: 'KELVORAN'},
  ],
  [
    "a series in the creator's campaign",
    {campaign: 'kelvoran_spring', deep_link_value: 'data?series_id=one'},
    {utmCampaign: 'kelvoran_spring', series_id: 'one'},
  ],
  ['ids that are no ids', {series_id: 'one/episodes/2', deep_link_value: 'data?content_id=..'}, {}],
])('what %s wants opened', (_, data, record) => expect(toConversionData(data)).toEqual(record));
