/*
 * Holds back calls to the events service until the build type is known, then either replays them
 * in order or drops them for good. Each call is wrapped in a function that takes the binding, and
 * one place decides whether it runs, waits or is dropped. Being shut wins over having a binding,
 * so nothing passes after a shutdown.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {type EventParameters} from '#/platform/analytics/EventParameters';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';

import {type Properties} from '../eventsClient/CollectorEvent';
import {copyAsJson} from '../eventsClient/copyProperties';
import {type loadOstravineBinding} from './loadOstravineBinding';
import {quietly} from './quietly';

type Binding = Omit<ReturnType<typeof loadOstravineBinding>, 'client'> & {
  /**
   * Only the client methods used here, so that a small fake can fill the type.
   */
  client: Pick<ReturnType<typeof loadOstravineBinding>['client'], 'setAppsflyerId' | 'shutdown'>;
};

type Conditions = {
  /** Settles when the build type is known. */
  buildTypeReady: Promise<unknown>;
  isInstrumentationBuild: () => boolean;
  loadBinding: () => Binding;
};

const MAX_PENDING_EVENTS = 300;

/**
 * Test builds must send nothing, and which build this is may only be known after the first calls. Until
 * then they wait as copies, with the time at which they were made.
 */
export function createStartupGate({buildTypeReady, isInstrumentationBuild, loadBinding}: Conditions) {
  let binding: Binding | undefined;
  let isShut = false;
  let pending: ((loaded: Binding) => void)[] = [];
  let pendingEvents = 0;
  let isOverflowReported = false;

  function shut() {
    isShut = true;
    pending = [];
  }

  void buildTypeReady.then(() => {
    // A shutdown that came first is final: the binding is then not loaded at all.
    if (isShut || isInstrumentationBuild()) return shut();
    const loaded = loadBinding();
    // Set before the replay, so that a call made during it goes to the binding directly.
    binding = loaded;
    for (const call of pending) call(loaded);
    pending = [];
  });

  function pass(call: (loaded: Binding) => void) {
    if (isShut) return;
    if (binding) call(binding);
    else pending.push(call);
  }

  function passCopy(properties: Properties, call: (loaded: Binding, properties: Properties) => void) {
    // A waiting call needs a copy, as its caller may change the object meanwhile. Once the binding
    // is there, the object goes on as it is. If copying throws, the call is dropped.
    const copy = binding ? properties : quietly(() => copyAsJson(properties));
    if (copy) pass(loaded => call(loaded, copy));
  }

  function hasRoom() {
    // The count never goes down, and calls that set users or properties are not limited. With 300
    // events waiting, the next one is the first to be refused.
    if (binding || pendingEvents < MAX_PENDING_EVENTS) return true;
    if (!isOverflowReported)
      crashReporter.recordError(
        new Error('OstravineEvents startup queue overflow'),
        ErrorIds.ostravineEventsDiagnosticFailed,
      );
    isOverflowReported = true;
    return false;
  }

  return {
    trackOstravineEvent(name: string, parameters: EventParameters) {
      if (isShut || !hasRoom()) return;
      if (!binding) pendingEvents++;
      // Taken here and not inside the callback, which may run much later.
      const time = clock.now();
      passCopy(parameters, (loaded, copy) => loaded.trackOstravineEvent(name, copy as EventParameters, time));
    },
    setOstravineUserProperties: (properties: Properties) =>
      passCopy(properties, (loaded, copy) => loaded.setOstravineUserProperties(copy)),
    setOstravineAttributionProperties: (properties: Properties) =>
      passCopy(properties, (loaded, copy) => loaded.setOstravineAttributionProperties(copy)),
    setOstravineEventsUser: (userId: string) => pass(loaded => loaded.setOstravineEventsUser(userId)),
    followOstravineEventsUser: (userId: string | undefined) =>
      pass(loaded => loaded.followOstravineEventsUser(userId)),
    ostravineEvents: {
      setAppsflyerId: (id: string) => pass(loaded => loaded.client.setAppsflyerId(id)),
      async shutdown() {
        // Shut first, so that no further call reaches the client while it closes.
        shut();
        await binding?.client.shutdown();
      },
    },
  };
}
