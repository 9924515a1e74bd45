/*
 * Picks the sub-tab that Home opens on from what is pending, or else the first available one.
 */
import {Home} from '#/navigation/Navigators';
import {type HomeTabsParams} from '#/navigation/RouteParams';

type Name = keyof HomeTabsParams;
type Pending = {genre: string | null; screen?: string; isCreatorLinkPending: boolean};

/** Where a link leads, if Home has that place. */
export function getInitialSubTab(available: readonly Name[], {genre, screen, isCreatorLinkPending}: Pending) {
  // The order is the priority: a genre beats a creator link, which beats a redirect to MOVIES.
  // Conditions that don't hold leave false, which the search skips.
  const asked: (Name | false | null)[] = [
    genre !== null && Home.CATEGORIES,
    (isCreatorLinkPending || screen === Home.KELVORAN) && Home.KELVORAN,
    screen === Home.MOVIES && Home.MOVIES,
  ];
  return asked.find(name => name && available.includes(name)) || available[0];
}
