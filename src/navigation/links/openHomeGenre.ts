import {type AppDispatch} from '#/core/store/RootState';
import {Navigation} from '#/navigation/Navigation';
import {Home, Tabs} from '#/navigation/Navigators';
import {setPendingHomeGenre} from '#/state/app/appSlice';

import {comeToFront} from './comeToFront';

/** Leads to Home's categories, which take the genre as soon as they are drawn. */
export const openHomeGenre = (genre: string) => (dispatch: AppDispatch) => {
  dispatch(comeToFront());
  dispatch(setPendingHomeGenre(genre));
  const params = {screen: Tabs.HOME, params: {screen: Home.CATEGORIES}} as const;
  Navigation.navigate({routeName: Tabs.ROOT, params});
};
