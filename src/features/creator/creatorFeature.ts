import {type Feature} from '#/navigation/Feature';

import {CreatorOverlay} from './CreatorOverlay';

export const creatorFeature: Feature = {Overlay: CreatorOverlay};
