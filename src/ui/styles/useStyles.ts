import {useMemo} from 'react';

import {useDimensions} from '#/ui/dimensions/DimensionsContext';

type Tables = WeakMap<object, Map<string, unknown>>;

/** By window and factory. Hundreds of texts and cards use the same few tables. */
const shared = new WeakMap<object, Tables>();

/** A style table that follows the window. The factory gets its arguments in the order given. */
export function useStyles<Args extends unknown[], Styles>(
  factory: (...args: Args) => Styles,
  ...args: Args
): Styles {
  const dimensions = useDimensions();
  // By hand: the scaling functions behind the factory change with the window, which the compiler can't see.
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo
  return useMemo(() => getTable(dimensions, factory, args), [dimensions, factory, ...args]);
}

function getTable<Args extends unknown[], Styles>(
  dimensions: object,
  factory: (...args: Args) => Styles,
  args: Args,
) {
  if (args.some(arg => typeof arg === 'object' || typeof arg === 'function')) return factory(...args);
  const tables = getOrAdd(shared, dimensions, () => new WeakMap() as Tables);
  const table = getOrAdd(tables, factory, () => new Map<string, unknown>());
  const key = JSON.stringify(args);
  if (!table.has(key)) table.set(key, factory(...args));
  return table.get(key) as Styles;
}

function getOrAdd<Value>(map: WeakMap<object, Value>, key: object, create: () => Value) {
  let value = map.get(key);
  if (value === undefined) map.set(key, (value = create()));
  return value;
}
