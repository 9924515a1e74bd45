import {useEffect} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {selectorIsForceStartCurtainUp} from '#/state/app/appSelectors';
import {setForceStartCurtainUp, setIsLoadingModalVisible} from '#/state/app/appSlice';

const LONGEST_MS = 3 * ONE_SECOND_IN_MS;

function lowerCurtain() {
  if (!selectorIsForceStartCurtainUp(getState())) return;
  dispatch(setIsLoadingModalVisible(false));
  dispatch(setForceStartCurtainUp(false));
}

/** The first picture lowers the curtain of the start. Where none comes, the viewer mustn't stay behind it. */
export function useCurtainLimit() {
  useEffect(() => {
    const cancel = clock.after(LONGEST_MS, lowerCurtain);
    return () => {
      cancel();
      lowerCurtain();
    };
  }, []);
}
