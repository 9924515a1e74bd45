import {clockControls} from '#/platform/clock/clock';

import {afterOpening} from './afterOpening';

type Listener = (event: {data: {closing: boolean}}) => void;

function open() {
  const listeners = new Set<Listener>();
  const navigation = {
    addListener(_: string, listener: Listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
  const run = jest.fn();
  const cancel = afterOpening(navigation as never, run);
  return {run, cancel, end: (closing: boolean) => listeners.forEach(tell => tell({data: {closing}}))};
}

test('runs once: when the stack says so, or after a moment where it never does', async () => {
  const [told, untold, left] = [open(), open(), open()];
  told.end(true);
  expect(told.run).not.toHaveBeenCalled();
  told.end(false);
  expect(told.run).toHaveBeenCalledTimes(1);
  left.cancel();
  await clockControls.advance(1000);
  untold.end(false);
  expect(told.run).toHaveBeenCalledTimes(1);
  expect(untold.run).toHaveBeenCalledTimes(1);
  expect(left.run).not.toHaveBeenCalled();
});
