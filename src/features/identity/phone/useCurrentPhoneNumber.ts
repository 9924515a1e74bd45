import {useEffect, useEffectEvent, useState} from 'react';

import {type PhoneState} from '#/core/records/PhoneState';
import {useAppDispatch} from '#/core/store/hooks';

import {fetchPhoneState} from './phoneRequests';
import {type CloseWithToast} from './useCloseWithToast';

/** The number that is linked now. The screen closes when there is none any more. */
export function useCurrentPhoneNumber(enabled: boolean, closeWithToast: CloseWithToast) {
  const dispatch = useAppDispatch();
  const [currentPhoneNumber, setCurrentPhoneNumber] = useState<string | null>(null);
  const [isLoading, setIsLoading] = useState(enabled);

  const settle = useEffectEvent((state?: PhoneState) => {
    if (!state) closeWithToast('somethingWentWrongTryAgain', {type: 'error'});
    else if (state.isVerify && state.phone) setCurrentPhoneNumber(state.phone);
    else closeWithToast('numberWasDeleted');
    setIsLoading(false);
  });
  useEffect(() => {
    if (!enabled) return;
    void dispatch(fetchPhoneState()).then(end =>
      settle(fetchPhoneState.fulfilled.match(end) ? end.payload : undefined),
    );
  }, [dispatch, enabled]);

  return {currentPhoneNumber, isLoading};
}
