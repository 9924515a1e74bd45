import {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  BottomSheetModal,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet';
import {type ReactNode, type Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {Easing} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {getSheetWidth} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {durations} from '#/ui/motion/motion';
import {useStyles} from '#/ui/styles/useStyles';

import {type ModalHandle} from './RegisteredModal';
import {type SheetEvents, useSheetLife} from './useSheetLife';

type Props = SheetEvents & {
  ref: Ref<ModalHandle>;
  children: ReactNode;
  /** Neither a swipe nor a tap beside it closes the sheet. */
  isBlocking?: boolean;
  backdropOpacity?: number;
  /** In place of the window's height without its safe area. */
  maxHeight?: number;
  /** Content that needs to scroll does so instead of moving the sheet. */
  isContentDraggable?: boolean;
  onContentHeight?: (height: number) => void;
  motion?: {duration: number; easing: (progress: number) => number};
  testID?: string;
};

// Without a long last stretch, in which a sheet that is out of sight still catches touches.
const MOTION = {duration: durations.slow, easing: Easing.out(Easing.quad)};

/** Brings a prompt up from the lower edge, over every screen. Its content draws its own ground. */
export function PromptSheet({
  ref,
  children,
  isBlocking = false,
  backdropOpacity = 0.8,
  maxHeight,
  isContentDraggable = true,
  onContentHeight,
  motion = MOTION,
  testID,
  ...events
}: Props) {
  const {width} = useDimensions();
  const {top} = useSafeAreaInsets();
  const styles = useStyles(createStyles, width);
  const {sheet, handleChange, handleAnimate, handleDismiss} = useSheetLife(ref, events);
  const renderBackdrop = (props: BottomSheetBackdropProps) => (
    <BottomSheetBackdrop
      {...props}
      // The sheet has buttons that close it: the backdrop is no stop of the keyboard's.
      accessible={false}
      accessibilityRole="none"
      opacity={backdropOpacity}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      pressBehavior={isBlocking ? 'none' : 'close'}
    />
  );
  return (
    <BottomSheetModal
      ref={sheet}
      enableDynamicSizing
      topInset={top}
      enableOverDrag={false}
      enablePanDownToClose={!isBlocking}
      enableContentPanningGesture={!isBlocking && isContentDraggable}
      maxDynamicContentSize={maxHeight}
      animationConfigs={motion}
      handleComponent={null}
      backdropComponent={renderBackdrop}
      backgroundStyle={styles.background}
      stackBehavior="push"
      style={styles.sheet}
      onChange={handleChange}
      onAnimate={handleAnimate}
      onDismiss={handleDismiss}
    >
      <BottomSheetScrollView
        testID={testID}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onContentSizeChange={(_, height) => onContentHeight?.(height)}
      >
        {children}
        <View style={styles.filler} />
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

const createStyles = (windowWidth: number) =>
  StyleSheet.create({
    sheet: {marginHorizontal: (windowWidth - getSheetWidth(windowWidth)) / 2},
    background: {backgroundColor: 'transparent'},
    // Shows while the sheet springs beyond its height.
    filler: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: -90,
      height: 91,
      backgroundColor: '#08081A',
    },
  });
