import {BottomSheetBackdrop, type BottomSheetBackdropProps} from '@gorhom/bottom-sheet';

const createBackdrop = (opacity: number, pressBehavior: 'close' | 'none') =>
  function Backdrop(props: BottomSheetBackdropProps) {
    return (
      <BottomSheetBackdrop
        {...props}
        // The sheet has a close button: the backdrop is no stop of the keyboard's.
        accessible={false}
        accessibilityRole="none"
        opacity={opacity}
        appearsOnIndex={0}
        disappearsOnIndex={-1}
        pressBehavior={pressBehavior}
      />
    );
  };

/** Leaves the picture as it is, so that a change shows. */
export const ClearBackdrop = createBackdrop(0, 'close');
export const HalfBackdrop = createBackdrop(0.5, 'close');
export const DarkBackdrop = createBackdrop(0.8, 'close');
/** Only the sheet's own buttons lead on. */
export const BlockingBackdrop = createBackdrop(0.8, 'none');
