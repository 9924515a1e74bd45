import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {Sheet, type SheetProps} from '#/ui/sheets/Sheet';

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
      enableOverDrag={false}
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
      <View style={styles.filler} />
      <ArrivalShield isThere={isThere} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  // Shows while the sheet springs beyond its height.
  filler: {position: 'absolute', left: 0, right: 0, bottom: -90, height: 91, backgroundColor: '#08081A'},
});
