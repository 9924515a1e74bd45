import {type FocusEvent} from 'react-native';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type EBadgeSurface} from '#/ui/media/badgeRules';

/** What a card shows of its series. Section items and whole records both fit; only the former bring tags' titles. */
export type CardSeries = Pick<SeriesRecord, 'videoId' | 'name' | 'coverUrl'> &
  Partial<
    Pick<
      SeriesRecord,
      | 'coverBlurHash'
      | 'tags'
      | 'byteVideoLangs'
      | 'isExclusive'
      | 'isGoldExclusive'
      | 'isPrePremiere'
      | 'newUntil'
    >
  > & {isAiRecommended?: boolean};

/** What every card of a series is given by its list. */
export type SeriesCardProps = {
  item: CardSeries;
  /** The list's untranslated title: events tell by it where a series was opened. */
  place: string;
  /** In the list, from 0. */
  index: number;
  /** The part of the app that holds the list; Home when it isn't given. */
  section?: string;
  /** Which badges the poster may carry. */
  badgeSurface?: EBadgeSurface;
  testID?: string;
  onFocus?: (event: FocusEvent) => void;
};
