import {type Feature} from '#/navigation/Feature';

export const postplayFeature: Feature = {};
