import {type ComponentType} from 'react';

import {type ModalParams} from '#/app/navigation/RouteParams';

/**
 * The screens that open above the tabs. A feature adds its own with `lazyScreen`. Links find only what is
 * here.
 */
export const modalScreens: {
  [Name in keyof ModalParams]?: ComponentType<{route: {params: ModalParams[Name]}}>;
} = {};
