import {namesAsTexts} from '../namesAsTexts';

/** The rating modal is a global one too and counts as both. */
export const EPlayerModals = namesAsTexts(
  'NewRateUsModal',
  'AgeConfirmationModal',
  'DescriptionSeriesModal',
  'EpisodesModal',
  'ExclusiveTeaserModal',
  'MovieMoreModal',
  'MovieMoreLandscapeModal',
);
export type EPlayerModals = (typeof EPlayerModals)[keyof typeof EPlayerModals];
