import {type UnknownAction} from '@reduxjs/toolkit';

import {replay} from '#/core/store/replay';
import {clearUserReducer} from '#/state/profile/accountActions';

import {selectorAreStartupModalsResolved} from './startupModalManagerSelectors';
import {
  closeStartupModal,
  endStartupModals,
  forceOpenStartupModal,
  openStartupModal,
  setAvailableModalKeys,
  setCanShowByExtraConditions,
  setLifetimeShownCount,
  setMaxModalsPerRun,
  startupModalManagerReducer,
} from './startupModalManagerSlice';
import {pickActiveModal} from './startupModalRules';

const reduce = (...actions: UnknownAction[]) => replay(startupModalManagerReducer, ...actions);

const modals = [
  {name: 'late', priority: 9},
  {name: 'first', priority: 1, lifetimeShowLimit: 1},
  {name: 'second', priority: 1},
  {name: 'third', priority: 0, sessionPeriodicity: 3},
];
const TERMS = {name: 'UpdatedTermsOfUse', priority: 10};
const allCanShow = {late: true, first: true, second: true, third: true};

const pick = (changes: Partial<Parameters<typeof pickActiveModal>[0]> = {}) =>
  pickActiveModal({
    modals,
    canShowByModalExtraConditions: allCanShow,
    shownSinceLaunchCounts: {},
    lifetimeShownCounts: {},
    sessionCounter: 1,
    finalModalShownThisRun: false,
    isTakenByOther: false,
    ...changes,
  })?.name;

test.each([
  ['the first of the best priority', {}, 'first'],
  ['by its session', {sessionCounter: 3}, 'third'],
  ['not beyond its lifetime limit', {lifetimeShownCounts: {first: 1}}, 'second'],
  ['once in a launch', {shownSinceLaunchCounts: {first: 1, second: 1}}, 'late'],
  ['only when known to be eligible', {canShowByModalExtraConditions: {late: true, first: false}}, 'late'],
  ['nothing after a final one', {finalModalShownThisRun: true}, undefined],
  ['nothing after another prompt', {isTakenByOther: true}, undefined],
  ['nothing beyond the maximum', {shownSinceLaunchCounts: {other: 2}, maxModalsPerRun: 2}, undefined],
  ['nothing before the first session', {sessionCounter: 0}, undefined],
  [
    'the terms also after another prompt',
    {
      isTakenByOther: true,
      modals: [...modals, TERMS],
      canShowByModalExtraConditions: {...allCanShow, [TERMS.name]: true},
    },
    TERMS.name,
  ],
])('picks %s', (_, changes, expected) => expect(pick(changes)).toBe(expected));

test('closings count for life, unless the opening said otherwise', () => {
  const forced = forceOpenStartupModal({name: 'a', skipLifetimeIncrement: true});
  const state = reduce(forced, closeStartupModal({name: 'b'}), closeStartupModal({name: 'a'}));
  expect(state).toMatchObject({currentlyOpen: null, lifetimeShownCounts: {b: 1}, shownSinceLaunchCounts: {}});
  expect(state.lifetimeShownCounts.a).toBeUndefined();
  const final = [openStartupModal({name: 'a', isFinal: true})];
  expect(reduce(...final).finalModalShownThisRun).toBe(false);
  expect(reduce(...final, closeStartupModal({name: 'a'})).finalModalShownThisRun).toBe(true);
});

test('who signs out isn’t asked again what this device was asked', () => {
  const counts = ['ForYouIntro', 'NewSeries'].map(name => setLifetimeShownCount({name, count: 1}));
  expect(reduce(...counts, clearUserReducer()).lifetimeShownCounts).toEqual({ForYouIntro: 1});
});

test('the queue is resolved when nothing more can open', () => {
  const isResolved = (...actions: UnknownAction[]) =>
    selectorAreStartupModalsResolved({StartupModalManager: reduce(...actions)} as never);
  const known = setAvailableModalKeys(['a', 'b']);
  const notA = setCanShowByExtraConditions({name: 'a', isEligible: false});
  const openB = openStartupModal({name: 'b'});
  expect(isResolved()).toBe(false);
  expect(isResolved(known, notA)).toBe(false);
  expect(isResolved(known, notA, openB)).toBe(false);
  expect(isResolved(known, notA, openB, closeStartupModal({name: 'b'}))).toBe(true);
  expect(isResolved(known, setMaxModalsPerRun(0))).toBe(true);
  expect(isResolved(known, endStartupModals())).toBe(true);
  expect(isResolved(setAvailableModalKeys([TERMS.name, 'a']), endStartupModals())).toBe(false);
});
