/*
 * Drives the gate with a fake binding whose methods write their name and arguments into one list,
 * so that order, content and time of what gets through can be compared. The build type stays
 * unknown until a test calls open. That splits the calls into those that have to wait and those
 * that meet a decided gate.
 */
import {clock, clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';

import {createStartupGate} from './createStartupGate';

function setUp(isInstrumentationBuild: boolean) {
  const calls: unknown[][] = [];
  const note =
    (name: string) =>
    (...values: unknown[]) =>
      void calls.push([name, ...values]);
  const loadBinding = jest.fn(() => ({
    client: {setAppsflyerId: note('appsflyer'), shutdown: async () => undefined},
    trackOstravineEvent: note('track'),
    setOstravineUserProperties: note('properties'),
    setOstravineAttributionProperties: note('attribution'),
    setOstravineEventsUser: note('user'),
    followOstravineEventsUser: note('follow'),
  }));
  let tellBuildType = () => undefined as void;
  const buildTypeReady = new Promise<void>(resolve => (tellBuildType = resolve));
  const gate = createStartupGate({
    buildTypeReady,
    isInstrumentationBuild: () => isInstrumentationBuild,
    loadBinding,
  });
  const open = async () => {
    tellBuildType();
    // Awaiting the same promise is enough: the gate put its own callback on it first, so the
    // replay has run before open goes on.
    await buildTypeReady;
  };
  return {gate, calls, open, loadBinding};
}

afterEach(() => clockControls.reset());

test('calls made before the build type is known go on as they were made', async () => {
  const {gate, calls, open} = setUp(false);
  const start = Math.round(clock.now() / 1_000) * 1_000;
  clockControls.set(start);
  const parameters = {place: 'home'};
  gate.trackOstravineEvent('early', parameters);
  gate.followOstravineEventsUser('A');
  // Changed while the event waits: the replay must still say "home", which shows that the gate
  // kept a copy.
  parameters.place = 'changed';
  await clockControls.advance(60_000);
  await open();
  gate.trackOstravineEvent('late', {});

  expect(calls.map(([name, value]) => [name, value])).toEqual([
    ['track', 'early'],
    ['follow', 'A'],
    ['track', 'late'],
  ]);
  expect(calls[0]?.[2]).toEqual({place: 'home'});
  // The event bears the time of the call, not that of the replay a minute later.
  expect(Math.abs((calls[0]?.[3] as number) - start)).toBeLessThan(1_000);
});

test('holds 300 events and reports once that there were more', async () => {
  const {gate, calls, open} = setUp(false);
  crashReports.clear();
  // 300 of the 305 events are held and 5 refused. The properties set after them still get in,
  // because only events are counted: 301 calls in all.
  for (let index = 0; index < 305; index++) gate.trackOstravineEvent('event', {});
  gate.setOstravineUserProperties({kept: true});
  await open();
  expect(calls).toHaveLength(301);
  expect(calls.at(-1)).toEqual(['properties', {kept: true}]);
  expect(crashReports.errors()).toHaveLength(1);
});

test('a build for automated tests never loads the client', async () => {
  const {gate, open, loadBinding} = setUp(true);
  gate.trackOstravineEvent('event', {});
  await open();
  gate.trackOstravineEvent('event', {});
  expect(loadBinding).not.toHaveBeenCalled();
});
