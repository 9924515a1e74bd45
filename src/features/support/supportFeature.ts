import {type Feature} from '#/navigation/Feature';

export const supportFeature: Feature = {};
