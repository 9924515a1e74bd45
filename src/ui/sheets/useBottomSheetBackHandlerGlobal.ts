import {type SheetRef, useSheetEscape} from './useSheetEscape';

const always = () => true;

/** For a sheet that belongs to no screen: back and Escape close it whatever is focused. */
export function useBottomSheetBackHandlerGlobal(
  sheet: SheetRef,
  isEnabled?: boolean,
  intercept?: () => boolean,
) {
  const {isOpen, setIsOpen} = useSheetEscape({sheet, isEnabled, intercept, isConcerned: always});
  return {
    handleSheetPositionChange: (index: number) => setIsOpen(index >= 0),
    isModalOpened: isOpen,
  };
}
