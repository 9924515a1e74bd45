export type Unsubscribe = () => void;

/** Gives what takes the item out again. */
export function addTo<Item>(items: Set<Item>, item: Item): Unsubscribe {
  items.add(item);
  return () => {
    items.delete(item);
  };
}

/** Calls every listener, also those added or removed while it runs only from the next time on. */
export function createSignal<Payload = void>() {
  const listeners = new Set<(payload: Payload) => void>();
  const subscribe = (listener: (payload: Payload) => void) => addTo(listeners, listener);
  return {
    subscribe,
    emit(payload: Payload) {
      for (const listener of [...listeners]) listener(payload);
    },
    next: () =>
      new Promise<Payload>(resolve => {
        const stop = subscribe(payload => {
          stop();
          resolve(payload);
        });
      }),
  };
}
