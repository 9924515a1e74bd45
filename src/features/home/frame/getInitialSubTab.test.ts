/*
 * Checks which sub-tab opens first: the default, a redirect, a redirect to a sub-tab that isn't
 * available, and a genre that wins over a pending creator link.
 */
import {getInitialSubTab} from './getInitialSubTab';

const all = ['POPULAR', 'KELVORAN', 'NEW', 'MOVIES', 'CATEGORIES'] as const;
const nothing = {genre: null, isCreatorLinkPending: false};

test.each([
  ['POPULAR', all, nothing],
  ['MOVIES', all, {...nothing, screen: 'MOVIES'}],
  ['POPULAR', ['POPULAR', 'NEW'] as const, {...nothing, screen: 'MOVIES'}],
  ['KELVORAN', all, {...nothing, screen: 'KELVORAN'}],
  ['CATEGORIES', all, {genre: 'mafia', isCreatorLinkPending: true}],
])('opens on %s', (name, available, pending) => {
  expect(getInitialSubTab(available, pending)).toBe(name);
});
