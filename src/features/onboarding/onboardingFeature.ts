import {type Feature} from '#/navigation/Feature';

export const onboardingFeature: Feature = {};
