import {createSignal} from '#/platform/signal';

/** Tells its listeners of real changes only. Made for `useSyncExternalStore`. */
export class ObservableRecord<Fields extends object> {
  private readonly changed = createSignal();

  constructor(private fields: Fields) {}

  readonly get = () => this.fields;
  readonly subscribe = (listener: () => void) => this.changed.subscribe(listener);

  set(changes: Partial<Fields>) {
    const names = Object.keys(changes) as (keyof Fields)[];
    if (names.every(name => Object.is(changes[name], this.fields[name]))) return;
    this.fields = {...this.fields, ...changes};
    this.changed.emit();
  }
}
