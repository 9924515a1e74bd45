import {type Feature} from '#/navigation/Feature';

export const engagementFeature: Feature = {};
