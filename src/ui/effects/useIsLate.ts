import {useEffect, useState} from 'react';

import {clock} from '#/platform/clock/clock';

const LATE_MS = 300;

/** Mostly what a placeholder stands for is there by then, and the placeholder goes without a light that costs more. */
export function useIsLate() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => clock.after(LATE_MS, () => setIsLate(true)), []);
  return isLate;
}
