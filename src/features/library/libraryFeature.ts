import {type Feature} from '#/navigation/Feature';

export const libraryFeature: Feature = {};
