import {useState} from 'react';

import {getMainScreenAbcVariant} from '#/analytics/remoteConfig/remoteConfigGetters';
import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';

const isCompactHome = () => getMainScreenAbcVariant() !== EMainScreenAbcVariant.A;

/** The experiment's other variants draw classic cards smaller. One that is drawn keeps its size. */
export const useIsCompactHome = () => useState(isCompactHome)[0];
