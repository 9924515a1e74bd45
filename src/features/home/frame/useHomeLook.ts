import {useState} from 'react';

import {getMainScreenAbcVariant} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {useAppSelector} from '#/core/store/hooks';
import {selectorIsHomeRefresh} from '#/state/app/appSelectors';

/** How configuration wants Home to look. What is drawn keeps its variant. */
export function useHomeLook() {
  const [variant] = useState(getMainScreenAbcVariant);
  const isRefresh = useAppSelector(selectorIsHomeRefresh);
  return {
    variant,
    /** Posters without texts, in place of the classic cards. */
    isRefresh,
    /** The experiment's other variants draw the classic cards smaller. */
    isCompact: variant !== EMainScreenAbcVariant.A,
  };
}
