import {type Feature} from '#/navigation/Feature';

import {Behaviours} from './Behaviours';

export const attributionFeature: Feature = {Overlay: Behaviours};
