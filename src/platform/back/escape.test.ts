import {renderHook} from '@testing-library/react-native';

import {deviceEvents} from '../deviceEvents/deviceEvents';
import {ESCAPE_EXIT_EVENT, registerEscapeBlocker, registerEscapeHandler} from './escapeStack';
import {useEscapeBlocker} from './useEscapeBlocker';
import {useEscapeExitListener} from './useEscapeExitListener';
import {useEscapeHandler} from './useEscapeHandler';

const asked: string[] = [];

function useHandler({
  name,
  enabled = true,
  handles = false,
}: {
  name: string;
  enabled?: boolean;
  handles?: boolean;
}) {
  useEscapeHandler(() => {
    asked.push(name);
    return handles;
  }, enabled);
}

const mount = (initialProps: Parameters<typeof useHandler>[0]) => renderHook(useHandler, {initialProps});

function pressEscape() {
  asked.length = 0;
  deviceEvents.emit(ESCAPE_EXIT_EVENT);
  return asked.join(' ');
}

test('an escape goes to the newest handler first, and to none behind a blocker', () => {
  renderHook(useEscapeExitListener);
  const first = mount({name: 'first'});
  const second = mount({name: 'second'});
  expect(pressEscape()).toBe('second first');

  // The newest version of a handler answers, without a new place in the order.
  second.rerender({name: 'newer second', handles: true});
  expect(pressEscape()).toBe('newer second');

  // Enabled again, it is the newest.
  first.rerender({name: 'first', enabled: false});
  first.rerender({name: 'first'});
  expect(pressEscape()).toBe('first newer second');

  const blocker = renderHook(() => useEscapeBlocker());
  expect(pressEscape()).toBe('');
  blocker.unmount();
  first.unmount();
  expect(pressEscape()).toBe('newer second');
});

test('a handler that another one removes during the run is passed over', () => {
  const removeOlder = registerEscapeHandler(() => {
    asked.push('removed');
    return true;
  });
  renderHook(useEscapeExitListener);
  const removeNewer = registerEscapeHandler(() => {
    removeOlder();
    return false;
  });
  expect(pressEscape()).toBe('');
  removeNewer();
});

test('of two covers that block alike, the one that stays goes on blocking', () => {
  renderHook(useEscapeExitListener);
  mount({name: 'covered'});
  const block = () => true;
  const removals = [registerEscapeBlocker(block), registerEscapeBlocker(block)];
  removals[0]?.();
  expect(pressEscape()).toBe('');
  removals[1]?.();
  expect(pressEscape()).toBe('covered');
});
