export type Unsubscribe = () => void;

/** Gives what takes the item out again. */
export function addTo<Item>(items: Set<Item>, item: Item): Unsubscribe {
  items.add(item);
  return () => {
    items.delete(item);
  };
}

/** A listener that is added while others are called hears the next emission, one that is removed hears no more. */
export function createSignal<Payload = void>() {
  const listeners = new Set<(payload: Payload) => void>();
  const subscribe = (listener: (payload: Payload) => void) => addTo(listeners, listener);
  return {
    subscribe,
    emit(payload: Payload) {
      for (const listener of [...listeners]) if (listeners.has(listener)) listener(payload);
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
