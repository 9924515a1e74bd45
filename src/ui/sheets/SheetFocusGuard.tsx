import {useLayoutEffect} from 'react';
import {type ViewProps} from 'react-native';

import {useAppDispatch} from '#/core/store/hooks';
import {setGlobalSheetHostCount} from '#/state/app/modalsSlice';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';

import {usePresentedSheets} from './SheetHost';

/** Keeps the keyboard's focus out of what lies under an open sheet of the nearest host. */
export function SheetFocusGuard({
  syncCountToStore = false,
  ...viewProps
}: ViewProps & {syncCountToStore?: boolean}) {
  const {count} = usePresentedSheets();
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    if (syncCountToStore) dispatch(setGlobalSheetHostCount(count));
  }, [count, dispatch, syncCountToStore]);
  return <FocusBlockView {...viewProps} blocked={count > 0} />;
}
