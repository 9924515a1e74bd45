import {type Feature} from '#/navigation/Feature';

export const downloadsFeature: Feature = {};
