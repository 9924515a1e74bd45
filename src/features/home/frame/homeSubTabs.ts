/*
 * Lists Home's sub-tabs with their route names, label keys, screens and conditions.
 * HomeTopTabsNavigator filters the list by availability, translates the labels and makes a route
 * of each entry. The order here is the order on screen, and the first entry left is where Home
 * opens when no link asks for another. POPULAR has no condition, so it stays first, which
 * HomeScreen relies on when it hides its header picture at index 0.
 */
import {type ComponentType} from 'react';

import {Home} from '#/navigation/Navigators';
import {type HomeTabsParams} from '#/navigation/RouteParams';
import {type AvailableHomeTopTabs} from '#/state/app/appSlice';
import {type TranslationKey} from '#/translations/TranslationKey';

import {CategoriesTab} from '../categories/CategoriesTab';
import {CreatorTab} from '../creator/CreatorTab';
import {ExclusivesSeriesScreen} from '../exclusives/ExclusivesSeriesScreen';
import {NewSeriesScreen} from '../latest/NewSeriesScreen';
import {MoviesSeriesScreen} from '../movies/MoviesSeriesScreen';
import {PopularSeriesScreen} from '../popular/PopularSeriesScreen';
import {RankingSeriesScreen} from '../ranking/RankingSeriesScreen';

/**
 * The name is also the React key and, in lower case, the end of the label's test ID, so it must be
 * unique.
 */
export type HomeSubTab = {
  name: keyof HomeTabsParams;
  label: TranslationKey;
  Screen: ComponentType;
  /** Always, when it isn't given. */
  isShown?: (available: AvailableHomeTopTabs) => boolean;
};

/** In their order. A feature adds the sub-tab that its screen fills. */
export const homeSubTabs: readonly HomeSubTab[] = [
  {name: Home.POPULAR, label: 'popularHomeTab', Screen: PopularSeriesScreen},
  {
    name: Home.KELVORAN,
    label: 'kelvoranStudiosHomeTab',
    Screen: CreatorTab,
    isShown: ({kelvoranTabAvailable}) => kelvoranTabAvailable,
  },
  {name: Home.NEW, label: 'newReleases', Screen: NewSeriesScreen},
  {name: Home.RANKING, label: 'rankingHomeTab', Screen: RankingSeriesScreen},
  {name: Home.EXCLUSIVES, label: 'exclusivesHomeTab', Screen: ExclusivesSeriesScreen},
  {
    name: Home.MOVIES,
    label: 'moviesHomeTab',
    Screen: MoviesSeriesScreen,
    isShown: ({moviesTabAvailable}) => moviesTabAvailable,
  },
  {name: Home.CATEGORIES, label: 'categoriesHomeTab', Screen: CategoriesTab},
];
