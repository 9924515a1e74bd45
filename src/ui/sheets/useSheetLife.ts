import {type BottomSheetModal} from '@gorhom/bottom-sheet';
import {type Ref, useImperativeHandle, useRef} from 'react';

import {useEscapeHandler} from '#/platform/back/useEscapeHandler';

import {type ModalHandle} from './ModalHandle';
import {useBottomSheetBackHandler} from './useBottomSheetBackHandler';

type Phase = 'closed' | 'opening' | 'unwanted' | 'open' | 'closing';

export type SheetEvents = {
  /** It has come to rest. */
  onShown?: () => void;
  /** It starts to slide away, whoever closed it. */
  onClosing?: () => void;
  onDismiss?: () => void;
  /** Runs on Escape in place of closing. The system's way back then does nothing. */
  onEscape?: () => void;
  /** Something runs that can't be taken back: nothing closes the sheet. */
  isBusy?: boolean;
};

/**
 * Leads a sheet from closed to closed. The package loses one that is dismissed while it
 * opens, and tells twice of one that is dismissed twice.
 */
export function useSheetLife(
  ref: Ref<ModalHandle>,
  {onShown, onClosing, onDismiss, onEscape, isBusy = false}: SheetEvents,
) {
  const sheet = useRef<BottomSheetModal>(null);
  const phase = useRef<Phase>('closed');
  const handle = useRef<ModalHandle>(null);
  const {isOpen, handleSheetPositionChange, handleSheetDismiss} = useBottomSheetBackHandler(
    handle,
    !onEscape && !isBusy,
  );
  useEscapeHandler(
    () => {
      onEscape?.();
      return true;
    },
    isOpen && Boolean(onEscape),
  );

  function present() {
    phase.current = 'opening';
    sheet.current?.present();
    // From now on a press of back must not reach what lies below.
    handleSheetPositionChange(0);
  }
  function startClosing() {
    if (phase.current !== 'open') return;
    phase.current = 'closing';
    onClosing?.();
  }
  function dismiss() {
    if (phase.current === 'opening') phase.current = 'unwanted';
    if (phase.current !== 'open') return;
    startClosing();
    sheet.current?.dismiss();
  }
  useImperativeHandle(handle, () => ({present, dismiss}));
  useImperativeHandle(ref, () => ({present, dismiss}));

  return {
    sheet,
    close: dismiss,
    handleChange(index: number) {
      if (index < 0 || phase.current === 'open' || phase.current === 'closing') return;
      const isUnwanted = phase.current === 'unwanted';
      phase.current = 'open';
      if (isUnwanted) dismiss();
      else onShown?.();
    },
    handleAnimate(_: number, nextIndex: number) {
      if (nextIndex < 0) startClosing();
    },
    handleDismiss() {
      if (phase.current === 'closed') return;
      startClosing();
      phase.current = 'closed';
      handleSheetDismiss();
      onDismiss?.();
    },
  };
}
