import {useEffect} from 'react';

import {addSeriesGuard} from '#/navigation/openSeries';

import {holdBeforePremiere} from './holdBeforePremiere';

/** Viewers save what they are waiting for: the Me tab's list may hold series before their premiere. */
const isInSavedList = (place: string) => place === 'My List';

export function PremiereGuard() {
  useEffect(
    () => addSeriesGuard(({series, place}) => isInSavedList(place) && holdBeforePremiere(series)),
    [],
  );
  return null;
}
