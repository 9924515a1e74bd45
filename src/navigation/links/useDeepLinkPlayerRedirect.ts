import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {type PendingPlayerRedirect} from '#/core/records/PendingRedirect';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {addTo} from '#/platform/signal';
import {selectorPendingPlayerRedirect} from '#/state/app/appSelectors';
import {selectorOnboardingLanguageFinished} from '#/state/language/languageSelectors';

import {openPlayerRedirect} from './openPendingRedirect';

/** Undefined where the series may open at once. Otherwise tells in the end whether the viewer was led elsewhere. */
export type LinkGuard = (redirect: PendingPlayerRedirect) => Promise<boolean> | undefined;

const guards = new Set<LinkGuard>();

/** Asked before a link opens its series, until the returned function is called. */
export const addLinkGuard = (guard: LinkGuard) => addTo(guards, guard);

/**
 * Opens the series that a link left, once nothing covers the tabs and the language is settled: a change of it
 * gives up the series that are loading. Runs in the tabs' screen, which a new start builds before one can navigate.
 */
export function useDeepLinkPlayerRedirect() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLanguageSettled = useAppSelector(selectorOnboardingLanguageFinished);
  const redirect = useAppSelector(selectorPendingPlayerRedirect);
  useEffect(() => {
    if (!isFocused || !isLanguageSettled || !redirect) return undefined;
    let isWanted = true;
    const open = () => Navigation.whenReady(() => isWanted && dispatch(openPlayerRedirect(redirect)));
    const answers = [...guards].flatMap(guard => guard(redirect) ?? []);
    if (answers.length) void Promise.all(answers).then(areLed => areLed.includes(true) || open());
    else open();
    return () => {
      isWanted = false;
    };
  }, [dispatch, isFocused, isLanguageSettled, redirect]);
}
