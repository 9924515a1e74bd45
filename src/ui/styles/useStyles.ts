import {useMemo} from 'react';

import {useDimensions} from '#/ui/dimensions/DimensionsContext';

/** A style table that follows the window. The factory gets its arguments in the order given. */
export function useStyles<Args extends unknown[], Styles>(
  factory: (...args: Args) => Styles,
  ...args: Args
): Styles {
  const dimensions = useDimensions();
  // By hand: the scaling functions behind the factory change with the window, which the compiler can't see.
  // eslint-disable-next-line react-hooks/exhaustive-deps, react-hooks/use-memo
  return useMemo(() => factory(...args), [dimensions, factory, ...args]);
}
