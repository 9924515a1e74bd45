import {type PlayableSeries} from '#/core/records/PlayerRouteParams';
import {getState} from '#/core/store/appStore';

import {judgePremiere} from './judgePremiere';
import {showPremiereToast} from './showPremiereToast';

/** For lists in which a series of the creator's may stand before its premiere. True: it must not be opened. */
export function holdBeforePremiere(series: PlayableSeries) {
  const premiere = judgePremiere(getState(), series);
  if (premiere.state !== 'unreleased') return false;
  showPremiereToast(premiere.series);
  return true;
}
