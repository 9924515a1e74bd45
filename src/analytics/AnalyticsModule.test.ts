import '#tests/asNormalBuild';

import {createAppStore} from '#/shell/store/createAppStore';
import {type UserRecord} from '#/core/records/UserDocument';
import {clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {createKeyValueStore} from '#/platform/keyValueStore/keyValueStore';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {functionControls} from '#/platform/local/functions/functionServer';
import {messaging} from '#/platform/services';
import {clearUserReducer} from '#/state/profile/accountActions';
import {setUser} from '#/state/profile/userSlice';

import {AnalyticsModule} from './AnalyticsModule';
import {type CollectorEvent} from './eventsClient/CollectorEvent';
import {followViewer} from './followViewer';
import {ostravineEvents} from './ostravineEvents/ostravineEvents';

const {store} = createAppStore();
const facade = AnalyticsModule.getInstance();
const signIn = (userId: string, email?: string) => store.dispatch(setUser({userId, email} as UserRecord));

/** Local answers take real turns, which a single jump of the clock would leave out. */
async function pass(seconds: number) {
  for (let second = 0; second < seconds; second++) {
    await clockControls.advance(1_000);
    await new Promise(resolve => setImmediate(resolve));
  }
}

const collected = () =>
  functionControls.requests().flatMap(({body}) => {
    const {event, events = event ? [event] : []} = body as {
      event?: CollectorEvent;
      events?: CollectorEvent[];
    };
    return events;
  });
const stored = () => {
  const entries = createKeyValueStore({id: 'ostravine_events'});
  return entries.getAllKeys().map(key => `${key}: ${entries.getString(key)}`);
};

afterAll(ostravineEvents.shutdown);
beforeEach(() => {
  localAnalytics.clear();
  functionControls.reset();
});

test("a link's sign-in token reaches no sink, no stored queue and no request; its attribution does", async () => {
  signIn('A');
  const token = 'eyJhbGciOi.SECRET-token_1.sig';
  const link = `data?custom_token=${token}&utm_source=spring`;
  facade.setAttributionUserProperty('custom_token', token);
  facade.setAttributionUserProperty('current_custom_token', token);
  facade.setAttributionUserProperty('utm_source', 'spring');
  facade.setAttributionUserProperty('current_deep_link_value', encodeURIComponent(link));
  facade.setAttributionUserPropertiesOnce({
    late_attributed_data: JSON.stringify({custom_token: token, link}),
  });
  facade.setUserProperties({data: link, email: 'a@b.c', ph_keys: '{}', nested: {links: [link]}});
  facade.setUserProperties({'custom%5Ftoken': token});
  const encodedLink = link.replace('custom_', 'c%75stom%5F').replace('.sig', '%2Esig-SECRET');
  facade.logEvent('attribution_arrived', {link, encodedLink, again: encodeURIComponent(encodedLink)});
  facade.logEvent('sign_up_success', {link});
  await pass(20);

  const events = collected();
  expect(events.map(event => event.event_name)).toEqual(['sign_up_success', 'attribution_arrived']);
  expect(events[0]?.user_properties).toMatchObject({utm_source: 'spring', email: 'a@b.c'});
  expect(events[0]?.user_properties).not.toHaveProperty('ph_keys');
  const everything = [
    localAnalytics.events(),
    localAnalytics.events('app'),
    localAnalytics.events('messaging'),
    localAnalytics.userProperties(),
    functionControls.requests(),
    stored(),
  ];
  expect(JSON.stringify(everything)).toContain('spring');
  expect(JSON.stringify(everything)).not.toContain('SECRET');
});

test('events follow the signed-in user; what describes the device stays', async () => {
  signIn('A');
  facade.setAttributionUserProperty('app_campaign', 'spring');
  facade.setUserProperty('email', 'a@b.c');
  facade.logEvent('series_open');
  signIn('B');
  facade.setUserProperty('favourite', 'wolves');
  facade.logEvent('series_open');
  await pass(20);

  const [first, second] = collected();
  expect(first).toMatchObject({user_id: 'A', user_properties: {email: 'a@b.c', app_campaign: 'spring'}});
  expect(second).toMatchObject({
    user_id: 'B',
    user_properties: {app_campaign: 'spring', favourite: 'wolves'},
  });
  expect(second?.user_properties).not.toHaveProperty('email');
  expect(stored()).toContain('collector_user_id: B');
});

test('every sink knows the viewer before their first event, and no more of them than it may', async () => {
  const stop = followViewer();
  signIn('B', 'b@b.c');
  signIn('C', 'c@b.c');
  expect(localAnalytics.tracedUser()).toEqual({id: 'C', email: 'c@b.c'});
  expect(localAnalytics.userProperties()).toMatchObject({email: 'c@b.c'});
  expect(JSON.stringify(crashReports.attributes())).not.toContain('@');
  facade.logEvent('series_open');
  // A restored account speaks before the store has read it.
  facade.setUserId('D');
  facade.logEvent('question_answered');
  await pass(20);
  expect(collected().map(({user_id}) => user_id)).toEqual(['C', 'D']);
  expect([localAnalytics.userId(), crashReports.attributes().userId]).toEqual(['D', 'C']);
  await messaging.identify('C');
  // Without a network nobody may follow for hours.
  store.dispatch(clearUserReducer());
  expect([localAnalytics.userId(), crashReports.attributes().userId]).toEqual([undefined, '']);
  expect([localAnalytics.profileId(), localAnalytics.tracedUser()]).toEqual([undefined, null]);
  stop();
});

test('every event reaches product analytics in order; the optional marks keep it out of other sinks, and e-mail addresses stay out of one', () => {
  facade.logEvent('series_open', {place: 'home', user_email: 'a@b.c'});
  facade.logEvent('video_watch', {video_percent: 25}, true, true);
  facade.logEvent('experiment_assigned', {is_qa: true}, false, true, true);
  expect(localAnalytics.events()).toEqual([
    {name: 'series_open', parameters: {place: 'home', user_email: 'a@b.c'}},
    {name: 'video_watch', parameters: {video_percent: 25}},
    {name: 'experiment_assigned', parameters: {is_qa: true}},
  ]);
  expect(localAnalytics.events('app')).toEqual([
    {name: 'series_open', parameters: {place: 'home'}},
    {name: 'experiment_assigned', parameters: {is_qa: true}},
  ]);
  expect(localAnalytics.events('messaging').map(({name}) => name)).toEqual(['series_open']);
});
