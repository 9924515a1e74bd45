import {useEffect, useState} from 'react';
import {shallowEqual} from 'react-redux';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {appState} from '#/platform/appState/appState';
import {
  selectorCurrentTab,
  selectorIsAllServicesInitialized,
  selectorIsRemoteConfigInit,
  selectorPqFormPendingCrmTrigger,
} from '#/state/app/appSelectors';
import {selectorScreenInView} from '#/state/app/modalsSelectors';
import {selectorCurrentlyOpenStartupModal} from '#/state/app/startupModalManagerSelectors';
import {
  selectorPqFormAnswered,
  selectorPqFormFiredTriggers,
  selectorPqFormLastShownSession,
  selectorPqSupportEligibleAt,
  selectorPqSupportShownAt,
  selectorSessionCounter,
} from '#/state/profile/userSelectors';
import {setPqFormLastShownSession} from '#/state/profile/userSlice';
import {selectorServerTimeStamp} from '#/state/rewards/rewardsSelectors';

import {PqFormOpener, selectHasWatched, selectIsHomeCovered, selectIsPqFormOpen} from './pqFormOpener';

/** What the form depends on: a change may make it due. */
const selectInputs = (state: RootState) => [
  selectIsPqFormOpen(state),
  selectIsHomeCovered(state),
  selectHasWatched(state),
  selectorCurrentTab(state),
  selectorIsAllServicesInitialized(state),
  selectorIsRemoteConfigInit(state),
  selectorPqFormPendingCrmTrigger(state),
  selectorCurrentlyOpenStartupModal(state),
  selectorPqFormAnswered(state),
  selectorPqFormFiredTriggers(state),
  selectorPqFormLastShownSession(state),
  selectorPqSupportEligibleAt(state),
  selectorPqSupportShownAt(state),
  selectorSessionCounter(state),
  selectorServerTimeStamp(state),
];

/** Asks viewers about the app's quality: over Home, when it is time. */
export function usePqFormTriggers() {
  const dispatch = useAppDispatch();
  const [opener] = useState(() => new PqFormOpener());
  const screen = useAppSelector(selectorScreenInView);
  const inputs = useAppSelector(selectInputs, shallowEqual);
  const isOpen = useAppSelector(selectIsPqFormOpen);
  const session = useAppSelector(selectorSessionCounter);

  useEffect(() => () => opener.stop(), [opener]);
  useEffect(() => {
    if (isOpen) dispatch(setPqFormLastShownSession(session));
    else opener.forget();
  }, [dispatch, isOpen, opener, session]);
  useEffect(() => {
    // Over a player it doesn't open, but learns that the viewer comes from there.
    if (screen === 'home' || screen === 'player') opener.check();
  }, [inputs, opener, screen]);
  useEffect(() => appState.subscribe(state => state === 'active' && opener.check()), [opener]);
}
