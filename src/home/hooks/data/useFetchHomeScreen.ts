import {useState} from 'react';

import {usePageRequest} from '#/catalogue/hooks/usePageRequest';
import {useAppGoesBackground} from '#/core/services/appState/useAppGoesBackground';
import {useAppStore} from '#/core/store/hooks';
import {type AppDispatch} from '#/core/store/RootState';
import {clock} from '#/platform/clock/clock';

import {loadHomeScreen} from '../../requests/loadHomeScreen';
import {selectDueHomeScreen} from '../../rules/dueHomeScreen';

const getToday = () => new Date(clock.now()).toISOString().slice(0, 10);

/** Keeps the home document that of the viewer's language, of the day and of the configuration. */
export function useFetchHomeScreen() {
  const store = useAppStore();
  // A new day counts from the next return to the app on: Home must not change under the viewer's thumb.
  const [today, setToday] = useState(getToday);
  useAppGoesBackground({activeCallback: () => setToday(getToday())});
  // A document whose own language is another one would never count as current.
  const [loadedReason, setLoadedReason] = useState<string>();

  usePageRequest(
    state => {
      const reason = selectDueHomeScreen(state, today)?.reason ?? null;
      return reason === loadedReason ? null : reason;
    },
    () => async (dispatch: AppDispatch) => {
      const due = selectDueHomeScreen(store.getState(), today);
      if (due && (await dispatch(loadHomeScreen(due.id)))) setLoadedReason(due.reason);
    },
  );
}
