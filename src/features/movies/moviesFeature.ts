import {type Feature} from '#/navigation/Feature';

export const moviesFeature: Feature = {};
