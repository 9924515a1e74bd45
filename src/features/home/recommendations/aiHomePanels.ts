/** A place of Home where the recommendation service's picks stand, under the name that the service knows. */
export const HOME_BANNER_PANEL_ID = 'HOME_BANNER_1';
export const HOME_RAIL_PANEL_ID = 'HOME_RFY_1';
export type AiHomePanelId = typeof HOME_BANNER_PANEL_ID | typeof HOME_RAIL_PANEL_ID;

const BANNER_POSITION = 1;

/** Ids of series: those on screen, and all that were there during this visit of Home. */
const createPanel = () => ({onScreen: new Set<string>(), seen: new Set<string>()});
const panels: Record<AiHomePanelId, ReturnType<typeof createPanel>> = {
  [HOME_BANNER_PANEL_ID]: createPanel(),
  [HOME_RAIL_PANEL_ID]: createPanel(),
};
const rail = {position: 2, total: 2};

export function setAiCardsOnScreen(panelId: AiHomePanelId, seriesIds: readonly string[]) {
  const panel = panels[panelId];
  panel.onScreen = new Set(seriesIds.filter(Boolean));
  for (const id of panel.onScreen) panel.seen.add(id);
}

export function setAiRailPosition(position: number, total: number) {
  rail.position = position;
  rail.total = Math.max(total, position, 1);
}

/** Begins another visit: what is on screen counts as seen in it as well. */
export function resetAiHomePanels() {
  for (const panel of Object.values(panels)) panel.seen = new Set(panel.onScreen);
}

/** What the viewer saw of the picks during this visit, in the order of the picks. */
export const getAiHomePanels = (picks: Partial<Record<AiHomePanelId, readonly string[]>>) =>
  (
    [
      [HOME_BANNER_PANEL_ID, BANNER_POSITION],
      [HOME_RAIL_PANEL_ID, rail.position],
    ] as const
  )
    .map(([panelId, panelPosition]) => ({
      panelId,
      documents: (picks[panelId] ?? []).filter(id => panels[panelId].seen.has(id)),
      panelPosition,
      totalPanels: rail.total,
    }))
    .filter(({documents}) => documents.length > 0);
