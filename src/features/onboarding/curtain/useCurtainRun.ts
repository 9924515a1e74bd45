import {useEffect, useEffectEvent} from 'react';

import {dispatch, getState} from '#/core/store/appStore';
import {Navigation} from '#/navigation/Navigation';
import {Onboarding} from '#/navigation/Navigators';
import {clock} from '#/platform/clock/clock';
import {selectorIsLoadingModalVisible} from '#/state/app/appSelectors';
import {setForceStartCurtainUp, setIsLoadingModalVisible} from '#/state/app/appSlice';
import {selectorIsKelvoranLinkLandingPending} from '#/state/creator/kelvoranSelectors';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';

import {finishOnboarding, startHeldLateAttributionSeries} from '../exit/heldSeries';
import {selectSeriesToStart} from '../exit/onboardingExit';

/** In milliseconds from the moment when the curtain is up. */
export type CurtainTimes = {
  /** The pick is drawn beneath from here on, when nothing else waits to be shown. */
  prepares: number;
  /** What comes next is decided. */
  handsOver: number;
  lowers: number;
};

const LOWERS_WITHOUT_ONBOARDING_MS = 1_500;

export function lowerCurtain() {
  dispatch(setIsLoadingModalVisible(false));
  dispatch(setForceStartCurtainUp(false));
}

function showPick() {
  if (selectorShowOnboarding(getState()))
    Navigation.navigate({routeName: Onboarding.ROOT, params: {screen: Onboarding.SERIES}});
}

function preparePick() {
  const state = getState();
  if (!selectSeriesToStart(state) && !selectorIsKelvoranLinkLandingPending(state)) showPick();
}

/** Leads on to what follows the curtain. Tells whether that will lower it. */
function handOver() {
  const held = selectorShowOnboarding(getState()) ? selectSeriesToStart(getState()) : null;
  if (held) {
    dispatch(setForceStartCurtainUp(true));
    dispatch(startHeldLateAttributionSeries(held));
  } else if (selectorIsKelvoranLinkLandingPending(getState())) dispatch(finishOnboarding());
  else showPick();
  return Boolean(held);
}

/** What happens behind a curtain while its pictures move. Starts when the curtain is drawn. */
export function useCurtainRun({prepares, handsOver, lowers}: CurtainTimes) {
  const run = useEffectEvent(() => {
    // Held up for a series that starts: its first frame lowers it.
    if (!selectorIsLoadingModalVisible(getState())) return [];
    if (!selectorShowOnboarding(getState())) return [clock.after(LOWERS_WITHOUT_ONBOARDING_MS, lowerCurtain)];
    // Once more: something may have come since.
    const lowering = clock.after(lowers, () => {
      if (!handOver()) lowerCurtain();
    });
    return [
      lowering,
      clock.after(prepares, preparePick),
      clock.after(handsOver, () => {
        if (handOver()) lowering();
      }),
    ];
  });
  useEffect(() => {
    const timers = run();
    return () => timers.forEach(cancel => cancel());
  }, []);
}
