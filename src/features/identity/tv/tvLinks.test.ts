import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {authService} from '#/platform/services';

import {formatTvCode, getTvCodeDigits, getTvRetryMinutes} from './tvCode';
import {signInOnTv, signOutAllTvs} from './tvLinks';

const {clock, http, tv} = localServices;

test.each([
  ['1234', '1234'],
  ['12345', '1234-5'],
  ['1234-5678', '1234-5678'],
  ['code 12 34 56 78 90', '1234-5678'],
])('%s is shown as %s', (typed, shown) => expect(formatTvCode(getTvCodeDigits(typed))).toBe(shown));

test('a started minute is a minute to wait', () => {
  expect([1, ONE_MINUTE_IN_MS, ONE_MINUTE_IN_MS + 1].map(getTvRetryMinutes)).toEqual([1, 1, 2]);
});

test('a code signs in one TV, for a while, up to the limit of the account', async () => {
  expect(await signInOnTv(tv.showCode())).toEqual({ok: false, reason: 'unknown'});
  await authService.signInAnonymously();

  const code = tv.showCode();
  expect(await signInOnTv(code)).toEqual({ok: true});
  expect(await signInOnTv(code)).toEqual({ok: false, reason: 'invalidCode'});

  const late = tv.showCode();
  await clock.advance(11 * ONE_MINUTE_IN_MS);
  expect(await signInOnTv(late)).toEqual({ok: false, reason: 'invalidCode'});

  for (const _tv of [2, 3]) expect(await signInOnTv(tv.showCode())).toEqual({ok: true});
  expect(await signInOnTv(tv.showCode())).toEqual({ok: false, reason: 'deviceLimit', limit: 3});
  expect(await signOutAllTvs()).toBe(true);
  expect(await signInOnTv(tv.showCode())).toEqual({ok: true});

  http.fail('claimTvLinkCode', 500);
  expect(await signInOnTv(tv.showCode())).toEqual({ok: false, reason: 'unknown'});
});
