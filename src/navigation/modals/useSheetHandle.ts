import {type Ref, useImperativeHandle, useRef} from 'react';

import {type ModalHandle} from '#/ui/sheets/ModalHandle';

/** For a modal that closes its sheet by itself too. */
export function useSheetHandle(ref: Ref<ModalHandle>) {
  const sheet = useRef<ModalHandle>(null);
  useImperativeHandle(ref, () => ({
    present: () => sheet.current?.present(),
    dismiss: () => sheet.current?.dismiss(),
  }));
  return {sheet, close: () => sheet.current?.dismiss()};
}
