import {type BottomSheetBackgroundProps} from '@gorhom/bottom-sheet';
import {View} from 'react-native';

/** For the package's sheets: it calls both the sheet and its ground a slider named "Bottom Sheet". */
export const quietSheet = {
  ...({accessible: false, accessibilityLabel: null, accessibilityRole: null} as object),
  backgroundComponent: ({pointerEvents, style}: BottomSheetBackgroundProps) => (
    <View pointerEvents={pointerEvents} style={style} />
  ),
};

/** For the ground behind them: a sheet has buttons that close it, so that the backdrop is no stop of the keyboard's. */
export const quietBackdrop = {
  accessible: false,
  accessibilityLabel: null,
  accessibilityRole: 'none',
} as const;
