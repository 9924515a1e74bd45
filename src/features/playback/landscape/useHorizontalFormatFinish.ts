import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {dispatch, getState} from '#/core/store/appStore';
import {selectorIsHorizontalFinishPending} from '#/state/playback/playerSelectors';
import {setIsHorizontalFinishPending} from '#/state/playback/playerSlice';

import {areFinishRecommendationsDue, showFinishRecommendations} from '../exit/finishRecommendations';
import {leavePlayer} from '../exit/leavePlayer';
import {useIsHorizontalFinishReady} from './useHorizontalFinish';

/** Leads a series player out of its landscape format: the device turns first. It does so once. */
export function useHorizontalFormatFinish() {
  const [isWaiting, setIsWaiting] = useState(false);
  const isReady = useIsHorizontalFinishReady();
  const isDue = useIsFocused() && isReady && isWaiting;
  useEffect(() => {
    if (isDue) leavePlayer();
  }, [isDue]);

  function leaveWhenPortrait() {
    if (selectorIsHorizontalFinishPending(getState())) return;
    dispatch(setIsHorizontalFinishPending(true));
    setIsWaiting(true);
  }
  /** After the last episode. Recommendations lead the viewer on by themselves. */
  function startHorizontalFinish() {
    if (selectorIsHorizontalFinishPending(getState())) return;
    if (!areFinishRecommendationsDue(getState())) return leaveWhenPortrait();
    dispatch(setIsHorizontalFinishPending(true));
    showFinishRecommendations();
  }
  return {startHorizontalFinish, leaveWhenPortrait};
}
