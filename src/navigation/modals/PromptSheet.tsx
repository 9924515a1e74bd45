import {useState} from 'react';

import {Sheet, type SheetProps} from '#/ui/sheets/Sheet';
import {SheetFiller} from '#/ui/sheets/SheetFiller';

import {ArrivalShield} from '../ArrivalShield';

type Props = Pick<
  SheetProps,
  | 'ref'
  | 'title'
  | 'children'
  | 'isBlocking'
  | 'isContentDraggable'
  | 'backdropOpacity'
  | 'maxHeight'
  | 'motion'
  | 'testID'
  | 'onShown'
  | 'onClosing'
  | 'onDismiss'
  | 'onEscape'
> & {onContentHeight?: (height: number) => void};

/** Brings a prompt up over every screen. Its content draws its own ground. */
export function PromptSheet({children, onContentHeight, onShown, onClosing, ...sheet}: Props) {
  const [isThere, setIsThere] = useState(false);
  return (
    <Sheet
      {...sheet}
      onContentSizeChange={(_, height) => onContentHeight?.(height)}
      onShown={() => {
        setIsThere(true);
        onShown?.();
      }}
      onClosing={() => {
        setIsThere(false);
        onClosing?.();
      }}
    >
      {children}
      <SheetFiller />
      <ArrivalShield isThere={isThere} />
    </Sheet>
  );
}
