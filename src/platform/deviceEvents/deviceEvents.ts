import {createSignal, type Unsubscribe} from '../signal';

type Signal = ReturnType<typeof createSignal<unknown>>;
const signals = new Map<string, Signal>();

function signalOf(name: string) {
  let signal = signals.get(name);
  if (!signal) signals.set(name, (signal = createSignal<unknown>()));
  return signal;
}

/** Named events inside the app's process, from the native layer or from the app itself. */
export const deviceEvents = {
  emit(name: string, payload?: unknown) {
    signalOf(name).emit(payload);
  },
  subscribe: <Payload = undefined>(name: string, listener: (payload: Payload) => void): Unsubscribe =>
    signalOf(name).subscribe(payload => listener(payload as Payload)),
};
