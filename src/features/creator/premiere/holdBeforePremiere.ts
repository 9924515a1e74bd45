import {type PlayableSeries} from '#/core/records/PlayerRouteParams';
import {getState} from '#/core/store/appStore';

import {judgePremiere} from './judgePremiere';
import {showPremiereToast} from './showPremiereToast';

/** True: a series of the creator's must not be opened before its premiere. */
export function holdBeforePremiere(series: PlayableSeries) {
  const premiere = judgePremiere(getState(), series);
  if (premiere.state !== 'unreleased') return false;
  showPremiereToast(premiere.series);
  return true;
}
