import {NavigationContext} from '@react-navigation/native';
import {type RefObject, use, useEffectEvent, useLayoutEffect, useState} from 'react';

import {backPress} from '#/platform/back/backPress';
import {registerEscapeHandler} from '#/platform/back/escapeStack';

import {AsideContext} from './AsideContext';
import {usePresentedSheets} from './SheetHost';

/**
 * While a sheet is open it is counted by its host, and back and Escape close it; one inside a screen leaves them
 * to others while that isn't in front.
 */
export function useBottomSheetBackHandler(sheet: RefObject<{dismiss(): void} | null>, isEnabled = true) {
  const [isOpen, setIsOpen] = useState(false);
  const {change} = usePresentedSheets();
  const countSheet = useEffectEvent(change);
  const screen = use(NavigationContext);
  const isInFront = isOpen && !use(AsideContext);

  const handleEscape = useEffectEvent(() => {
    if (screen?.isFocused() === false) return false;
    if (isEnabled) sheet.current?.dismiss();
    return true;
  });

  // What lies below gets its keys back with the very drawing that takes the sheet away.
  useLayoutEffect(() => {
    if (!isInFront) return;
    countSheet(1);
    const stopBack = backPress.subscribe(() => handleEscape());
    const stopEscape = registerEscapeHandler(() => handleEscape());
    return () => {
      countSheet(-1);
      stopBack();
      stopEscape();
    };
  }, [isInFront]);

  return {
    isOpen,
    /** For the sheet's `onChange`. */
    handleSheetPositionChange: (index: number) => setIsOpen(index >= 0),
    /** For the sheet's `onDismiss`. */
    handleSheetDismiss: () => setIsOpen(false),
  };
}
