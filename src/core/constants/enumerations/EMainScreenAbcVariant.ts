import {namesAsTexts} from '../namesAsTexts';

export const EMainScreenAbcVariant = namesAsTexts('A', 'B', 'C');
export type EMainScreenAbcVariant = (typeof EMainScreenAbcVariant)[keyof typeof EMainScreenAbcVariant];
