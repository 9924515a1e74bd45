import {useEffect} from 'react';
import {useIsFocused} from '@react-navigation/native';

import {useAppDispatch} from '#/core/store/hooks';
import {setTabBarVisible} from '#/state/app/appSlice';

/** For a sheet in a tab, whose end the tab bar would cover. A link can lead to another tab meanwhile. */
export function useHiddenTabBar(isSheetOpen: boolean) {
  const dispatch = useAppDispatch();
  const isHidden = useIsFocused() && isSheetOpen;
  useEffect(() => {
    if (!isHidden) return;
    dispatch(setTabBarVisible(false));
    return () => void dispatch(setTabBarVisible(true));
  }, [dispatch, isHidden]);
}
