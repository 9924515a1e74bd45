import {useEffect} from 'react';

import {addSeriesGuard} from '#/navigation/openSeries';

import {holdBeforePremiere} from './holdBeforePremiere';

/** Viewers save what they are waiting for: the lists of the Me tab and of My List may hold series before their premiere. */
const SAVED_LISTS: readonly string[] = ['My List', 'my_list_saved'];

export function PremiereGuard() {
  useEffect(
    () => addSeriesGuard(({series, place}) => SAVED_LISTS.includes(place) && holdBeforePremiere(series)),
    [],
  );
  return null;
}
