/*
 * Gives a card its tap handler, which plays a light haptic and then opens the player with the item
 * and the place it was tapped in.
 */
import {useNavigateToPlayer} from '#/app/navigation/useNavigateToPlayer';
import {hapticFeedbackLight} from '#/core/services/hapticFeedback';

import {type SeriesCardProps} from '../components/cards/SeriesCard';

/** What a tap on a card does. */
export function useOpenSeries({
  item,
  place,
  index,
  section,
}: Pick<SeriesCardProps, 'item' | 'place' | 'index' | 'section'>) {
  const {navigateToPlayer} = useNavigateToPlayer({item, place, index, section});
  return function openSeries() {
    hapticFeedbackLight();
    navigateToPlayer();
  };
}
