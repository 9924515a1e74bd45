import {useEffect} from 'react';

import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';

import {type EngagementModalKind, type EngagementModalOptions} from './EngagementModalOptions';
import {endEngagement, type MountedSheet, mountedSheets} from './engagementModals';

export type EngagementSheetProps = ModalComponentProps & EngagementModalOptions;

/** Both sheets close alike: the first thing that moves tells their opener. */
export function useEngagementSheet(
  kind: EngagementModalKind,
  {ref, onDismissCb, onModalCloseCallback, onCloseButtonPress}: EngagementSheetProps,
) {
  const {sheet, close} = useSheetHandle(ref);

  useEffect(() => {
    const mounted: MountedSheet = {close: () => sheet.current?.dismiss(), isClosing: false};
    mountedSheets[kind] = mounted;
    return () => {
      if (mountedSheets[kind] === mounted) delete mountedSheets[kind];
    };
  }, [kind, sheet]);

  const markClosing = (isClosing: boolean) => {
    const mounted = mountedSheets[kind];
    if (mounted) mounted.isClosing = isClosing;
  };
  return {
    sheet,
    close,
    refuse() {
      close();
      onCloseButtonPress?.();
    },
    handleClosing() {
      markClosing(true);
      endEngagement(onModalCloseCallback);
    },
    handleDismiss() {
      markClosing(false);
      onDismissCb();
    },
  };
}
