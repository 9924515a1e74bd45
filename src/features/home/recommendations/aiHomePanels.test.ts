/*
 * Checks which picks a visit reports and which position the rail gets. The panels' record lives in
 * the module and isn't cleared between tests, so what one test puts on screen is still there in
 * the next.
 */
import {renderHook} from '@testing-library/react-native';

import {type HomeRow} from '../rows/HomeRow';
import {
  getAiHomePanels,
  HOME_BANNER_PANEL_ID,
  HOME_RAIL_PANEL_ID,
  resetAiHomePanels,
  setAiCardsOnScreen,
  setAiRailPosition,
} from './aiHomePanels';
import {useAiRailPosition} from './useAiRailPosition';

const picks = {[HOME_BANNER_PANEL_ID]: ['a', 'b'], [HOME_RAIL_PANEL_ID]: ['c', 'd', 'e']};
const documents = () => getAiHomePanels(picks).map(panel => [panel.panelId, panel.documents.join('')]);

test('a visit tells of the picks that were seen in it, and of those still on screen from before', () => {
  expect(documents()).toEqual([]);
  // The empty id is filtered out, and x is dropped because it isn't among the picks. The next call
  // replaces the cards on screen but adds to those seen, hence c, d and e in the order of the
  // picks.
  setAiCardsOnScreen(HOME_RAIL_PANEL_ID, ['d', '', 'c', 'x']);
  setAiCardsOnScreen(HOME_RAIL_PANEL_ID, ['e']);
  expect(documents()).toEqual([[HOME_RAIL_PANEL_ID, 'cde']]);

  // Only e is on screen now, so it alone carries over into the new visit.
  resetAiHomePanels();
  setAiCardsOnScreen(HOME_BANNER_PANEL_ID, ['b']);
  // A total below the position is raised to it: max(3, 5, 1) = 5.
  setAiRailPosition(5, 3);
  expect(getAiHomePanels(picks)).toEqual([
    {panelId: HOME_BANNER_PANEL_ID, documents: ['b'], panelPosition: 1, totalPanels: 5},
    {panelId: HOME_RAIL_PANEL_ID, documents: ['e'], panelPosition: 5, totalPanels: 5},
  ]);
});

test('a section counts as one place of Home, however many rows it takes', () => {
  const rows = ['new', 'trending', 'more', 'more', 'more'].map(
    sectionDataId => ({section: {sectionDataId}}) as HomeRow,
  );
  // Five rows make three sections, plus the banner: four places. The rail's section has index 1,
  // so it stands at 1 + 2 = 3.
  renderHook(() => useAiRailPosition(rows));
  setAiCardsOnScreen(HOME_RAIL_PANEL_ID, ['c']);
  expect(getAiHomePanels({[HOME_RAIL_PANEL_ID]: ['c']})).toMatchObject([{panelPosition: 3, totalPanels: 4}]);
});
