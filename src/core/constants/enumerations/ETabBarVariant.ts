import {namesAsTexts} from '../namesAsTexts';

export const ETabBarVariant = namesAsTexts('A', 'B', 'C');
export type ETabBarVariant = (typeof ETabBarVariant)[keyof typeof ETabBarVariant];
