import {useEffect} from 'react';
import {useIsFocused} from '@react-navigation/native';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';
import {setIsHorizontalFormat} from '#/state/playback/playerSlice';

import {restoreOrientation} from './landscapeLock';

/** Only players are watched in landscape: the screen that calls this brings the app upright again. */
export function useLeaveHorizontalFormatOnFocus() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isDue = useAppSelector(selectorIsHorizontalFormat) && isFocused;
  useEffect(() => {
    if (!isDue) return;
    dispatch(setIsHorizontalFormat(false));
    restoreOrientation();
  }, [dispatch, isDue]);
}
