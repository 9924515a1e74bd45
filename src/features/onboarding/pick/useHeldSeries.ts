import {useEffect} from 'react';
import {useIsFocused} from '@react-navigation/native';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsLoadingModalVisible, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';

import {startHeldLateAttributionSeries} from '../exit/heldSeries';
import {selectSeriesToStart} from '../exit/onboardingExit';

/** A series that is to start by itself needs no pick: it came just now, or before the app was closed. */
export function useHeldSeries() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const held = useAppSelector(state =>
    // A curtain starts it when it lowers.
    selectorIsRemoteConfigInit(state) && !selectorIsLoadingModalVisible(state)
      ? selectSeriesToStart(state)
      : null,
  );
  useEffect(() => {
    if (isFocused && held) dispatch(startHeldLateAttributionSeries(held));
  }, [dispatch, held, isFocused]);
}
