import {useState} from 'react';

import {usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';

import {getToday, selectDueHomeScreen} from './dueHomeScreen';
import {loadHomeScreen} from './loadHomeScreen';

/** Keeps the home document that of the viewer's language, of the day and of the configuration. */
export function useFetchHomeScreen() {
  // A new day counts from the next return to the app on: Home must not change under the viewer's thumb.
  const [today, setToday] = useState(getToday);
  useAppGoesBackground({activeCallback: () => setToday(getToday())});
  usePageRequest(state => selectDueHomeScreen(state, today), loadHomeScreen);
}
