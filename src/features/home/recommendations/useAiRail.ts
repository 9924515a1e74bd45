import {useEffect, useState} from 'react';

import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';

import {HOME_RAIL_PANEL_ID, setAiCardsOnScreen} from './aiHomePanels';

/** Keeps account of the picks that the viewer has before their eyes. */
export function useAiRail() {
  const [rail] = useState(createRail);
  useEffect(() => () => setAiCardsOnScreen(HOME_RAIL_PANEL_ID, []), []);
  return rail;
}

/** A row that waits below the window's edge has cards in view as well, but no viewer. */
function createRail() {
  let isRowVisible = false;
  let picks: string[] = [];
  const report = () => setAiCardsOnScreen(HOME_RAIL_PANEL_ID, isRowVisible ? picks : []);
  return {
    onRowChange(isVisible: boolean) {
      isRowVisible = isVisible;
      report();
    },
    onCardsInView(cards: readonly SeriesCard[]) {
      picks = cards.filter(({isAiRecommended}) => isAiRecommended).map(({videoId}) => videoId);
      report();
    },
  };
}
