import {useIsFocused} from '@react-navigation/native';
import {useEffect} from 'react';

import {systemBars} from '#/platform/systemBars/systemBars';

import {setPlayerActive} from './setPlayerActive';

/** The player has the keys, and the whole screen, while it is in front. */
export function usePlayerInFront() {
  const isFocused = useIsFocused();
  useEffect(() => {
    setPlayerActive(isFocused);
    systemBars.setStatusBarHidden(isFocused);
    return () => {
      setPlayerActive(false);
      systemBars.setStatusBarHidden(false);
    };
  }, [isFocused]);
}
