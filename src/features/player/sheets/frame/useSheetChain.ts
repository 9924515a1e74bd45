import {useState} from 'react';

import {type ModalHandle} from '#/ui/sheets/ModalHandle';

import {type ChoiceSheetHandle} from '../options/ChoiceSheet';
import {SheetChain} from './SheetChain';

/** For a menu that opens sheets: `menu` and `child` are properties for each of them. */
export function useSheetChain(onEnd: () => void) {
  const [chain] = useState(() => new SheetChain());
  const {show, settle, end} = chain;
  return {
    show,
    settle,
    end,
    menu: {
      ...chain.listen('menu', onEnd),
      ref: (handle: ModalHandle | null) => chain.register('menu', handle),
    },
    child: (name: string) => ({
      ...chain.listen(name, onEnd),
      ref: (handle: ChoiceSheetHandle | null) =>
        chain.register(name, handle && {present: handle.onOpen, dismiss: handle.onClose}),
    }),
  };
}
