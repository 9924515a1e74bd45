import {StyleSheet, View} from 'react-native';

import {Sheet, type SheetProps} from '#/ui/sheets/Sheet';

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
export const PromptSheet = ({children, onContentHeight, ...sheet}: Props) => (
  <Sheet {...sheet} enableOverDrag={false} onContentSizeChange={(_, height) => onContentHeight?.(height)}>
    {children}
    <View style={styles.filler} />
  </Sheet>
);

const styles = StyleSheet.create({
  // Shows while the sheet springs beyond its height.
  filler: {position: 'absolute', left: 0, right: 0, bottom: -90, height: 91, backgroundColor: '#08081A'},
});
