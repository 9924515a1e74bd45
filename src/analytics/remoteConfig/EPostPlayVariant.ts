/*
 * Offers four variant names both as values and as a type.
 */
import {namesAsTexts} from '#/core/constants/namesAsTexts';

export const EPostPlayVariant = namesAsTexts('A', 'B', 'C', 'D');
export type EPostPlayVariant = (typeof EPostPlayVariant)[keyof typeof EPostPlayVariant];
