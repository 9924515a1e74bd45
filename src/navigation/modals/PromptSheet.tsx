import {Sheet, type SheetProps} from '#/ui/sheets/Sheet';
import {SheetFiller} from '#/ui/sheets/SheetFiller';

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
export function PromptSheet({children, onContentHeight, ...sheet}: Props) {
  return (
    <Sheet {...sheet} isUnasked onContentSizeChange={(_, height) => onContentHeight?.(height)}>
      {children}
      <SheetFiller />
    </Sheet>
  );
}
