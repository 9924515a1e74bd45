/*
 * Turns a catalogue card into the props of ComingSoonCard: picks a picture, formats the release
 * day in the app language and reads from the store whether a reminder is set. The press itself is
 * left to the caller's onRemind.
 */
import {type FocusEvent} from 'react-native';

import {useAppSelector} from '#/core/store/hooks';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {formatReleaseDay} from '#/features/catalogue/releases/formatReleaseDay';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorIsSeriesInRemindMe} from '#/state/profile/profileSelectors';

import {ComingSoonCard} from './ComingSoonCard';

type Props = {
  item: SeriesCard;
  place: number;
  width: number;
  onRemind: () => void;
  onRemindFocus?: (event: FocusEvent) => void;
};

/** A series before its premiere. */
export function ComingSoonSeries(props: Props) {
  // The square cover wins, then the clear one; coverUrl is the last resort when both are null or
  // undefined.
  const {videoId, squareCover, clearCover, coverUrl, releaseDate} = props.item;
  const language = useAppSelector(selectorLanguage);
  return (
    <ComingSoonCard
      {...props}
      pictureUri={squareCover ?? clearCover ?? coverUrl}
      day={formatReleaseDay(releaseDate, language)}
      isReminded={useAppSelector(state => selectorIsSeriesInRemindMe(state, videoId))}
    />
  );
}
