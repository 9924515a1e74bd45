import {type Feature} from '#/navigation/Feature';

export const identityFeature: Feature = {};
