export type Unsubscribe = () => void;

/** Calls every listener, also those added or removed while it runs only from the next time on. */
export function createSignal<Payload = void>() {
  const listeners = new Set<(payload: Payload) => void>();
  return {
    emit(payload: Payload) {
      for (const listener of [...listeners]) listener(payload);
    },
    subscribe(listener: (payload: Payload) => void): Unsubscribe {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    get size() {
      return listeners.size;
    },
  };
}
