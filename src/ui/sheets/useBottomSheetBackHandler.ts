import {useNavigation} from '@react-navigation/native';

import {type SheetRef, useSheetEscape} from './useSheetEscape';

/** For a sheet inside a screen: back and Escape close it while its screen is the focused one. */
export function useBottomSheetBackHandler(sheet: SheetRef, isEnabled?: boolean, intercept?: () => boolean) {
  const navigation = useNavigation();
  const {setIsOpen} = useSheetEscape({
    sheet,
    isEnabled,
    intercept,
    isConcerned: () => navigation.isFocused(),
  });
  return {
    /** For the sheet's `onChange`. */
    handleSheetPositionChange: (index: number) => setIsOpen(index >= 0),
    /** For the sheet's `onDismiss`. */
    handleSheetDismiss: () => setIsOpen(false),
  };
}
