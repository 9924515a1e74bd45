import {type ReactNode, type Ref} from 'react';
import {View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';

import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {type ModalHandle} from '#/navigation/modals/RegisteredModal';
import {type SheetEvents} from '#/ui/sheets/useSheetLife';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

type Props = Omit<SheetEvents, 'onEscape'> & {
  ref: Ref<ModalHandle>;
  backdropOpacity?: number;
  children: ReactNode;
};

/** Holds a step over the player, as high as the window. Back and Escape close it. */
export function StepSheet({ref, children, ...sheet}: Props) {
  const {height} = useDimensions();
  const insets = useSafeAreaInsets();
  return (
    <PromptSheet ref={ref} isBlocking {...sheet}>
      {/* The sheet begins below the status bar. */}
      <SafeAreaInsetsContext value={{...insets, top: 0}}>
        <View style={{height: height - insets.top}}>{children}</View>
      </SafeAreaInsetsContext>
    </PromptSheet>
  );
}
