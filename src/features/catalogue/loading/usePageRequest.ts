import {useEffect, useEffectEvent, useState} from 'react';

import {getRetryDelay} from '#/core/network/getRetryDelay';
import {useAppDispatch, useAppSelector, useAppStore} from '#/core/store/hooks';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {useIsAppActive} from '#/platform/appState/useIsAppActive';
import {clock} from '#/platform/clock/clock';
import {createSignal} from '#/platform/signal';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';

export type PageRequest = (dispatch: AppDispatch, getState: () => RootState) => Promise<unknown>;

/** How often each page was asked for and didn't come. Several screens may want the same one. */
const attempts = new Map<string, number>();

const askedAgain = createSignal();

/** The viewer won't wait for the next try. */
export function askForPagesAgain() {
  attempts.clear();
  askedAgain.emit();
}

/**
 * Asks for a page as soon as it is due. One that fails, or brings nothing on, is asked for again after a wait that
 * grows each time, and only while the viewer is looking.
 *
 * `selectPage` names the page that is missing, together with all that it depends on, such as the language. It gives null
 * while a page is being read and when there is nothing to read.
 */
export function usePageRequest(selectPage: (state: RootState) => string | null, ask: () => PageRequest) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const page = useAppSelector(selectPage);
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const isActive = useIsAppActive();
  const isFocused = useFocusAfterTabTransition();
  const canRetry = isOnline && isActive && isFocused;
  const [answers, setAnswers] = useState(0);

  const request = useEffectEvent(async (due: string) => {
    const isDue = () => selectPage(store.getState()) === due;
    // Another screen may have been faster.
    if (!isDue()) return;
    attempts.set(due, (attempts.get(due) ?? 0) + 1);
    await dispatch(ask());
    if (!isDue()) attempts.delete(due);
    setAnswers(count => count + 1);
  });

  // What failed is worth a try at once when the network returns, or the viewer.
  useEffect(() => (canRetry ? undefined : () => attempts.clear()), [canRetry]);
  useEffect(() => askedAgain.subscribe(() => setAnswers(count => count + 1)), []);

  useEffect(() => {
    const failures = page === null ? 0 : (attempts.get(page) ?? 0);
    if (page === null || (failures > 0 && !canRetry)) return undefined;
    return clock.after(getRetryDelay(failures), () => void request(page));
  }, [page, answers, canRetry]);
}
