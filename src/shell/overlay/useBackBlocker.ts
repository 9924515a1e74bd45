import {useEffect} from 'react';

import {backPress} from '#/platform/back/backPress';

/** Swallows every back press. */
export const useBackBlocker = () => useEffect(() => backPress.subscribe(() => true), []);
