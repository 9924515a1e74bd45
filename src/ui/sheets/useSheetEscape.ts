import {type RefObject, useEffect, useEffectEvent, useState} from 'react';

import {backPress} from '#/platform/back/backPress';
import {registerEscapeHandler} from '#/platform/back/escapeStack';

import {usePresentedSheets} from './SheetHost';

export type SheetRef = RefObject<{dismiss(): void} | null>;

type Options = {
  sheet: SheetRef;
  isEnabled?: boolean;
  /** Asked at each signal; true keeps the sheet open. */
  intercept?: () => boolean;
  /** A sheet that isn't concerned leaves the signal to others. */
  isConcerned: () => boolean;
};

/** While a sheet is open it is counted by its host, and back and Escape close it. */
export function useSheetEscape({sheet, isEnabled = true, intercept, isConcerned}: Options) {
  const [isOpen, setIsOpen] = useState(false);
  const {change} = usePresentedSheets();
  const countSheet = useEffectEvent(change);

  const handleEscape = useEffectEvent(() => {
    if (!isConcerned()) return false;
    if (isEnabled && !intercept?.()) sheet.current?.dismiss();
    return true;
  });

  useEffect(() => {
    if (!isOpen) return;
    countSheet(1);
    const stopBack = backPress.subscribe(() => handleEscape());
    const stopEscape = registerEscapeHandler(() => handleEscape());
    return () => {
      countSheet(-1);
      stopBack();
      stopEscape();
    };
  }, [isOpen]);

  return {isOpen, setIsOpen};
}
