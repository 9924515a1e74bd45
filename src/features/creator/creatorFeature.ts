import {type Feature} from '#/navigation/Feature';

export const creatorFeature: Feature = {};
