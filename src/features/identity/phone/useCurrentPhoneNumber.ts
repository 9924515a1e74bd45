import {useEffect, useEffectEvent, useRef, useState} from 'react';

import {type PhoneState} from '#/core/records/PhoneState';
import {useAppDispatch} from '#/core/store/hooks';

import {fetchPhoneState} from './phoneRequests';
import {type CloseWithToast} from './useCloseWithToast';

/** The number that is linked now. The screen closes when there is none any more. */
export function useCurrentPhoneNumber(enabled: boolean, closeWithToast: CloseWithToast) {
  const dispatch = useAppDispatch();
  const [currentPhoneNumber, setCurrentPhoneNumber] = useState<string | null>(null);
  const [isLoading, setIsLoading] = useState(enabled);
  const isStarted = useRef(false);
  const isMounted = useRef(false);

  const settle = useEffectEvent((state?: PhoneState) => {
    if (!isMounted.current) return;
    if (!state) closeWithToast('somethingWentWrongTryAgain', {type: 'error'});
    else if (state.isVerify && state.phone) setCurrentPhoneNumber(state.phone);
    else closeWithToast('numberWasDeleted');
    setIsLoading(false);
  });
  useEffect(() => {
    isMounted.current = true;
    if (enabled && !isStarted.current) {
      isStarted.current = true;
      void dispatch(fetchPhoneState()).then(end =>
        settle(fetchPhoneState.fulfilled.match(end) ? end.payload : undefined),
      );
    }
    return () => {
      isMounted.current = false;
    };
  }, [dispatch, enabled]);

  return {currentPhoneNumber, isLoading};
}
