/*
 * Checks when an opened target counts as consumed, how many entries the ledger keeps and for how
 * long, and what it makes of malformed stored text. Storage and clock are reset after each test,
 * so ids can be used again.
 */
import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {clock, clockControls} from '#/platform/clock/clock';

import {
  getDeferredNavConsumption,
  isDeferredRedirectConsumed,
  markDeferredNavConsumed,
} from './deferredNavLedger';

afterEach(() => {
  clockControls.reset();
  LocalStorage.clearStorage();
});

test('a deferred link opens its target once, a link in the running app every time', () => {
  markDeferredNavConsumed('one', 'deferred');
  markDeferredNavConsumed('two', 'live');
  const opened = getDeferredNavConsumption('one')!.ts;
  expect(isDeferredRedirectConsumed('one', true)).toBe(true);
  // A click at the very time of the opening still belongs to it; one millisecond later it is a new
  // click.
  expect(isDeferredRedirectConsumed('one', true, opened)).toBe(true);
  expect(isDeferredRedirectConsumed('one', true, opened + 1)).toBe(false);
  expect(isDeferredRedirectConsumed('one', false)).toBe(false);
  expect(isDeferredRedirectConsumed('two', true)).toBe(false);
  expect(isDeferredRedirectConsumed('three', true)).toBe(false);
});

test('the ledger keeps the 50 newest targets for 30 days', () => {
  // Ids 0 to 50 are 51 entries, so '0' falls out. Marking '1' again moves it to the end instead of
  // adding an entry, so '2' stays.
  for (let id = 0; id <= 50; id++) markDeferredNavConsumed(String(id), 'deferred');
  markDeferredNavConsumed('1', 'live');
  expect(getDeferredNavConsumption('0')).toBeUndefined();
  expect(getDeferredNavConsumption('1')?.source).toBe('live');
  expect(getDeferredNavConsumption('2')).toBeDefined();

  clockControls.set(clock.now() + 30 * ONE_DAY_IN_MS);
  expect(getDeferredNavConsumption('1')).toBeUndefined();
});

// Broken JSON, JSON that isn't an array, and entries that are null, have a numeric id or lack
// `ts`.
test.each(['{', '{}', '[null, {"id": 1, "ts": 1}, {"id": "a"}]'])('a ledger of %s is empty', text => {
  // Must equal the ledger's own key, or the cases would pass without their text being read.
  LocalStorage.saveToStorage('afDeferredNavSeriesIds', text);
  expect(getDeferredNavConsumption('a')).toBeUndefined();
  markDeferredNavConsumed('a', 'live');
  expect(getDeferredNavConsumption('a')?.source).toBe('live');
});
