import {type BottomSheetModal} from '@gorhom/bottom-sheet';
import {type Ref, useImperativeHandle, useRef} from 'react';

import {type ModalHandle} from '#/navigation/modals/RegisteredModal';
import {useBottomSheetBackHandler} from '#/ui/sheets/useBottomSheetBackHandler';

type Phase = 'closed' | 'opening' | 'unwanted' | 'open' | 'closing';

type Events = {onOpened?: () => void; onDismiss?: () => void};

/**
 * Leads a sheet from closed to closed. The package loses one that is dismissed while it opens, and tells twice
 * of one that is dismissed twice.
 */
export function useSheetControl(ref: Ref<ModalHandle>, {onOpened, onDismiss}: Events) {
  const sheet = useRef<BottomSheetModal>(null);
  const phase = useRef<Phase>('closed');
  const handle = useRef<ModalHandle>(null);
  const {handleSheetPositionChange, handleSheetDismiss} = useBottomSheetBackHandler(handle);

  function present() {
    phase.current = 'opening';
    sheet.current?.present();
    // From now on a press of back must not reach the player.
    handleSheetPositionChange(0);
  }
  function dismiss() {
    if (phase.current === 'opening') phase.current = 'unwanted';
    if (phase.current !== 'open') return;
    phase.current = 'closing';
    sheet.current?.dismiss();
  }
  useImperativeHandle(handle, () => ({present, dismiss}));
  useImperativeHandle(ref, () => ({present, dismiss}));

  function handleChange(index: number) {
    if (index < 0 || phase.current === 'open') return;
    const isUnwanted = phase.current === 'unwanted';
    phase.current = 'open';
    if (isUnwanted) dismiss();
    else onOpened?.();
  }
  function handleDismiss() {
    if (phase.current === 'closed') return;
    phase.current = 'closed';
    handleSheetDismiss();
    onDismiss?.();
  }
  return {sheet, handleChange, handleDismiss};
}
