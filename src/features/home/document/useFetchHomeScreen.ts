import {useState} from 'react';

import {getToday} from '#/core/constants/time';
import {useAppSelector} from '#/core/store/hooks';
import {usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {selectorHomeScreenLoading} from '#/state/home/mainScreenSelectors';

import {selectDueHomeScreen} from './dueHomeScreen';
import {loadHomeScreen} from './loadHomeScreen';

/**
 * Keeps the home document that of the viewer's language, of the day and of the configuration.
 * Tells whether another one is on its way.
 */
export function useFetchHomeScreen() {
  // A new day counts from the next return to the app on: Home must not change under the viewer's thumb.
  const [today, setToday] = useState(getToday);
  useAppGoesBackground({activeCallback: () => setToday(getToday())});
  usePageRequest(state => selectDueHomeScreen(state, today), loadHomeScreen);
  return useAppSelector(
    state =>
      selectorNetworkAvailable(state) &&
      (selectorHomeScreenLoading(state) || selectDueHomeScreen(state, today) !== null),
  );
}
