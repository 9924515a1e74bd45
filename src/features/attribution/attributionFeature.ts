import {type Feature} from '#/navigation/Feature';

export const attributionFeature: Feature = {};
