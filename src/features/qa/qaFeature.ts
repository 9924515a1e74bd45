import {type Feature} from '#/navigation/Feature';

export const qaFeature: Feature = {};
