import {useEffect, useRef} from 'react';

import {type CancelTimer, clock} from '#/platform/clock/clock';

import {type CardSize} from '../cards/cardSizes';
import {type SeriesCard} from '../cards/SeriesCard';

const LOOKED_AT_MS = 300;

/** At least half of each. `position`: where the row stands, in cards. */
const getCardsInView = (cards: readonly SeriesCard[], position: number, size: CardSize, width: number) =>
  cards.filter((_, index) => {
    const start = (index - position) * (size.width + size.gap);
    return Math.min(width, start + size.width) - Math.max(0, start) >= size.width / 2;
  });

/** Gives what follows a row that moves, and tells of the cards on which the viewer's eyes could rest. */
export function useCardsInView(report?: (cards: readonly SeriesCard[]) => void) {
  const cancel = useRef<CancelTimer>(undefined);
  useEffect(() => () => cancel.current?.(), []);
  return (...view: Parameters<typeof getCardsInView>) => {
    cancel.current?.();
    if (report) cancel.current = clock.after(LOOKED_AT_MS, () => report(getCardsInView(...view)));
  };
}
