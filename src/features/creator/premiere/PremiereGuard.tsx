import {useEffect} from 'react';

import {addSeriesGuard} from '#/navigation/openSeries';

import {holdBeforePremiere} from './holdBeforePremiere';

/** Series before their premiere stand in many lists: viewers save them, and search finds them. */
export function PremiereGuard() {
  useEffect(() => addSeriesGuard(({series}) => holdBeforePremiere(series)), []);
  return null;
}
