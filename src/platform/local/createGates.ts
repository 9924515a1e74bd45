import {createSignal} from '../signal';

/** Where answers can be kept back, so that things arrive in an order of one's choice. */
export function createGates() {
  const closed = new Set<string>();
  const opened = createSignal();
  return {
    close: (name: string) => void closed.add(name),
    open(name: string) {
      closed.delete(name);
      opened.emit();
    },
    openAll() {
      closed.clear();
      opened.emit();
    },
    async pass(name: string) {
      while (closed.has(name)) await opened.next();
    },
  };
}
