import {type UnknownAction} from '@reduxjs/toolkit';

import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {setConfigOverride} from '#/core/storage/configOverrides';
import {findUnmetCondition, type LaunchConditions} from '#/navigation/modals/LaunchModal';
import {clock} from '#/platform/clock/clock';
import {createAppStore} from '#/shell/store/createAppStore';
import {setCurrentTab, setIsOpenedFromDeepLink, setRemoteConfigInit} from '#/state/app/appSlice';
import {getLastTwoMonthsSeriesByLikesRequest} from '#/state/catalogue/latestSeriesRequests';
import {getAcceptedLegalDocsRequest} from '#/state/profile/userRequests';
import {
  setIsOrganic,
  setLastEngagementModalOpenedSession,
  setSessionCounter,
  setUser,
  setUserCreatedAt,
} from '#/state/profile/userSlice';

import {
  engagementConditions as engagement,
  getMoviePromotionConditions,
  newSeriesConditions as newSeries,
  updatedTermsOfUseConditions as terms,
} from './launchModalConditions';

const promotion = getMoviePromotionConditions(() => 1);

const organic = setIsOrganic(true);
const premieres = getLastTwoMonthsSeriesByLikesRequest.fulfilled([{videoId: 'A'} as SeriesRecord], undefined);
const signedIn = setUser({userId: 'A'});
const synced = getAcceptedLegalDocsRequest.fulfilled({}, {userId: 'A'});
const createdDaysAgo = (days: number) =>
  setUserCreatedAt(new Date(clock.now() - days * ONE_DAY_IN_MS).toISOString());

test.each<[string, LaunchConditions, UnknownAction[], boolean]>([
  ['an engagement sheet', engagement, [setSessionCounter(2), setLastEngagementModalOpenedSession(1)], true],
  [
    'its second in a session',
    engagement,
    [setSessionCounter(2), setLastEngagementModalOpenedSession(2)],
    false,
  ],
  ['a promotion', promotion, [organic], true],
  ['a promotion after a link', promotion, [organic, setIsOpenedFromDeepLink(true)], false],
  ['a promotion for those whom a campaign brought', promotion, [], false],
  ['new series after a week', newSeries, [premieres, createdDaysAgo(7)], true],
  ['new series after six days', newSeries, [premieres, createdDaysAgo(6)], false],
  ['new terms', terms, [signedIn, synced], true],
  ['new terms before the records are read', terms, [signedIn], false],
  ['new terms away from Home', terms, [signedIn, synced, setCurrentTab('Me Tab')], false],
])('%s', (_, conditions, actions, expected) => {
  setConfigOverride('enable_movie_promotion', '{"isEnabled":true,"isOrganicOnly":true,"modalShowAmount":2}');
  setConfigOverride('enable_updated_policies_modal', 'true');
  const {store} = createAppStore();
  store.dispatch(setRemoteConfigInit(true));
  for (const action of actions) store.dispatch(action);
  expect(findUnmetCondition(conditions, store.getState(), {hasLeftHome: false}) === undefined).toBe(expected);
});
