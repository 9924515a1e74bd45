import {namesAsTexts} from '../namesAsTexts';

/** How a home section is drawn. */
export const EListType = namesAsTexts(
  'BANNER',
  'LIST',
  'TOP_CHART_LIST',
  'CONTINUE_WATCHING',
  'LIST_VERTICAL',
  'TOP_RATED',
  'NEW_SERIES',
  'HIGHLIGHTED_DRAMA',
  'TOP_CHART_LIST_2ROWS',
  'GOLD_EXCLUSIVE_SECTION',
  'MORE_LIKE_THIS',
  'MORE_LIKE_THIS_SMALL',
);
export type EListType = (typeof EListType)[keyof typeof EListType];
