import {type FocusEvent} from 'react-native';

import {type EBadgeSurface} from '#/ui/media/badgeRules';

import {type SeriesCard} from './SeriesCard';

/** What every card of a series is given by its list. */
export type SeriesCardProps = {
  item: SeriesCard;
  /** The list's untranslated name: events tell by it where a series was opened. */
  place: string;
  /** In the list, from 0. */
  index: number;
  /** The part of the app that holds the list. */
  section: string;
  /** Which badges the poster may carry. */
  badgeSurface?: EBadgeSurface;
  testID?: string;
  onFocus?: (event: FocusEvent) => void;
};
