import {type ReactNode, type Ref} from 'react';
import {View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';

import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {Sheet, type SheetProps} from '#/ui/sheets/Sheet';

type Props = Pick<SheetProps, 'title' | 'onClosing' | 'onDismiss'> & {
  ref: Ref<ModalHandle>;
  children: ReactNode;
};

/** Holds a step over the player, as large as the window. Back and Escape close it. */
export function StepSheet({ref, children, ...sheet}: Props) {
  const {width, height} = useDimensions();
  const insets = useSafeAreaInsets();
  return (
    <Sheet ref={ref} isBlocking width={width} {...sheet}>
      {/* The sheet begins below the status bar. */}
      <SafeAreaInsetsContext value={{...insets, top: 0}}>
        <View style={{height: height - insets.top}}>{children}</View>
      </SafeAreaInsetsContext>
    </Sheet>
  );
}
