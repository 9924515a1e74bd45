import {type Feature} from '#/navigation/Feature';

export const profileFeature: Feature = {};
