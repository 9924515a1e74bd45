import {useEffect, useRef} from 'react';

import {type ModalHandle} from '#/ui/sheets/ModalHandle';

/** The sheet of a launch modal: it follows the queue. */
export function useLaunchSheet(isOpen: boolean) {
  const sheet = useRef<ModalHandle>(null);
  useEffect(() => {
    if (isOpen) sheet.current?.present();
    else sheet.current?.dismiss();
  }, [isOpen]);
  return {sheet, close: () => sheet.current?.dismiss()};
}
