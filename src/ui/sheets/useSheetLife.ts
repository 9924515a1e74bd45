import {type BottomSheetModal} from '@gorhom/bottom-sheet';
import {type Ref, use, useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef} from 'react';

import {useEscapeHandler} from '#/platform/back/useEscapeHandler';
import {type CancelTimer, clock} from '#/platform/clock/clock';

import {AsideContext} from './AsideContext';
import {type ModalHandle} from './ModalHandle';
import {useBottomSheetBackHandler} from './useBottomSheetBackHandler';

/** In milliseconds. A sheet on its way out is gone before. */
const CLOSES_WITHIN = 600;

type Phase = 'closed' | 'opening' | 'unwanted' | 'open' | 'closing' | 'returning';

export type SheetEvents = {
  /** It has come to rest where the viewer sees it, or is asked for again. */
  onShown?: () => void;
  /** It starts to slide away, whoever closed it. */
  onClosing?: () => void;
  onDismiss?: () => void;
  /** Runs on back, Escape and a press beside the sheet in place of closing. */
  onLeave?: () => void;
  /** Runs on Escape in place of closing. The system's way back then does nothing. */
  onEscape?: () => void;
  /** Something runs that can't be taken back: nothing closes the sheet. */
  isBusy?: boolean;
};

/**
 * Leads a sheet from closed to closed. The package loses one that is dismissed while it
 * opens, or presented while it closes, and tells twice of one that is dismissed twice. One
 * that is taken from the screen while it opens would stay for good.
 */
export function useSheetLife(
  ref: Ref<ModalHandle>,
  {onShown, onClosing, onDismiss, onLeave, onEscape, isBusy = false}: SheetEvents,
) {
  const sheet = useRef<BottomSheetModal>(null);
  const phase = useRef<Phase>('closed');
  const handle = useRef<ModalHandle>(null);
  const stopInsisting = useRef<CancelTimer>(undefined);
  const isAside = use(AsideContext);
  /** It has come to rest beneath something else. */
  const isUnseen = useRef(false);
  const {isOpen, handleSheetPositionChange, handleSheetDismiss} = useBottomSheetBackHandler(
    handle,
    !onEscape && !isBusy,
  );
  useEscapeHandler(
    () => {
      onEscape?.();
      return true;
    },
    isOpen && !isAside && Boolean(onEscape),
  );

  function arrive() {
    isUnseen.current = isAside;
    if (!isAside) onShown?.();
  }
  function present() {
    if (phase.current === 'open') return arrive();
    if (phase.current === 'closing') phase.current = 'returning';
    if (phase.current === 'unwanted') phase.current = 'opening';
    if (phase.current !== 'closed') return;
    phase.current = 'opening';
    sheet.current?.present();
    // From now on a press of back must not reach what lies below.
    handleSheetPositionChange(0);
  }
  const comeToFront = useEffectEvent(() => {
    if (phase.current === 'open' && isUnseen.current) arrive();
  });
  useEffect(() => {
    if (!isAside) comeToFront();
  }, [isAside]);
  function startClosing() {
    if (phase.current !== 'open') return;
    phase.current = 'closing';
    // A finger can catch it on its way and lead it back.
    stopInsisting.current = clock.every(CLOSES_WITHIN, () => {
      if (phase.current === 'closing') sheet.current?.dismiss();
    });
    onClosing?.();
  }
  useEffect(() => () => stopInsisting.current?.(), []);
  function dismiss() {
    if (phase.current === 'opening') phase.current = 'unwanted';
    if (phase.current === 'returning') phase.current = 'closing';
    if (phase.current !== 'open') return;
    startClosing();
    sheet.current?.dismiss();
  }
  const comeBack = useEffectEvent(() => {
    const isWanted = phase.current === 'returning';
    if (!isWanted && phase.current !== 'closing') return;
    phase.current = 'closed';
    if (isWanted) present();
    else onDismiss?.();
  });
  // Only now the package has let go of it.
  useEffect(() => {
    if (!isOpen) comeBack();
  }, [isOpen]);
  const isOnItsWay = () => phase.current === 'opening' || phase.current === 'unwanted';
  const abandon = useEffectEvent(() => {
    if (isOnItsWay()) sheet.current?.dismiss();
  });
  useLayoutEffect(() => () => abandon(), []);
  useImperativeHandle(handle, () => ({present, dismiss: onLeave ?? dismiss}));
  useImperativeHandle(ref, () => ({present, dismiss}));

  return {
    sheet,
    close: dismiss,
    handleChange(index: number) {
      if (index < 0 || !isOnItsWay()) return;
      const isUnwanted = phase.current === 'unwanted';
      phase.current = 'open';
      if (isUnwanted) dismiss();
      else arrive();
    },
    handleAnimate(_: number, nextIndex: number) {
      if (nextIndex < 0) startClosing();
    },
    handleDismiss() {
      if (phase.current === 'closed') return;
      startClosing();
      stopInsisting.current?.();
      handleSheetDismiss();
      if (phase.current === 'returning') return;
      phase.current = 'closed';
      onDismiss?.();
    },
  };
}
