import {
  type BottomSheetBackdropProps,
  BottomSheetModal,
  type BottomSheetModalProps,
  BottomSheetScrollView,
  type BottomSheetScrollViewMethods,
} from '@gorhom/bottom-sheet';
import {type ReactNode, type Ref, use, useEffect, useRef, useState} from 'react';
import {type ScrollViewProps, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Easing, useReducedMotion} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {getSheetWidth} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {durations} from '#/ui/motion/motion';

import {ArrivalShield} from './ArrivalShield';
import {AsideContext} from './AsideContext';
import {keepPulls} from './keepPulls';
import {type ModalHandle} from './ModalHandle';
import {quietSheet} from './quietSheet';
import {SheetBackdrop} from './SheetBackdrop';
import {takeFocus} from './takeFocus';
import {type SheetEvents, useSheetLife} from './useSheetLife';

// Without a long last stretch, in which a sheet that is out of sight still catches touches.
const MOTION = {duration: durations.slow, easing: Easing.out(Easing.quad)};

export type SheetProps = SheetEvents &
  Pick<BottomSheetModalProps, 'backgroundComponent' | 'bottomInset' | 'detached'> &
  Pick<
    ScrollViewProps,
    'contentContainerStyle' | 'onContentSizeChange' | 'stickyHeaderIndices' | 'testID'
  > & {
    ref: Ref<ModalHandle>;
    /** How screen readers call it. */
    title: string;
    children: ReactNode;
    /** Comes by itself, so that the viewer needs a moment to notice it. */
    isUnasked?: boolean;
    /** Only its own buttons, back and Escape close it. */
    isBlocking?: boolean;
    /** Content that needs to scroll does so instead of moving the sheet. */
    isContentDraggable?: boolean;
    backdropOpacity?: number;
    /** In place of the widest that sheets get. */
    width?: number;
    /** In place of the window's height without its safe area. */
    maxHeight?: number;
    /** What stays free above it, beside the safe area. */
    topGap?: number;
    motion?: {duration: number; easing: (progress: number) => number};
    style?: StyleProp<ViewStyle>;
    /** Without it the content draws its own ground. */
    backgroundStyle?: StyleProp<ViewStyle>;
  };

/** Comes up from the lower edge, as high as its content and never higher than the window. */
export function Sheet({
  ref,
  title,
  children,
  isUnasked = false,
  isBlocking = false,
  isContentDraggable = true,
  backdropOpacity = 0.8,
  width,
  maxHeight,
  topGap = 0,
  motion = MOTION,
  style,
  backgroundStyle = CLEAR,
  backgroundComponent = quietSheet.backgroundComponent,
  bottomInset,
  detached,
  onShown,
  onClosing,
  onDismiss,
  onLeave,
  onEscape,
  isBusy = false,
  ...scrollProps
}: SheetProps) {
  const {width: windowWidth} = useDimensions();
  const {top} = useSafeAreaInsets();
  const dialog = useRef<BottomSheetScrollViewMethods>(null);
  const [isThere, setIsThere] = useState(false);
  const isAside = use(AsideContext);
  // Without motion it stands where the viewer has just pressed.
  const needsNotice = useReducedMotion() || isUnasked;
  useEffect(() => (isThere ? keepPulls(dialog.current) : undefined), [isThere]);
  const {sheet, handleChange, handleAnimate, handleDismiss} = useSheetLife(ref, {
    onShown() {
      setIsThere(true);
      takeFocus(dialog.current);
      onShown?.();
    },
    onClosing() {
      setIsThere(false);
      onClosing?.();
    },
    onDismiss,
    onLeave,
    onEscape,
    isBusy,
  });
  const isHeld = isBlocking || isBusy;
  const renderBackdrop = (props: BottomSheetBackdropProps) =>
    isAside ? null : (
      <SheetBackdrop
        {...props}
        opacity={backdropOpacity}
        // Where it stands already: the press is told, and no more.
        pressBehavior={isHeld ? 'none' : onLeave ? 0 : 'close'}
        onPress={onLeave}
      />
    );
  return (
    <BottomSheetModal
      {...quietSheet}
      ref={sheet}
      enableDynamicSizing
      detached={detached}
      bottomInset={bottomInset}
      topInset={top + topGap}
      enablePanDownToClose={!isHeld}
      enableContentPanningGesture={!isHeld && isContentDraggable}
      maxDynamicContentSize={maxHeight}
      animationConfigs={motion}
      handleComponent={null}
      backdropComponent={renderBackdrop}
      backgroundComponent={backgroundComponent}
      backgroundStyle={backgroundStyle}
      stackBehavior="push"
      containerStyle={isAside ? styles.aside : styles.inFront}
      style={[{marginHorizontal: (windowWidth - (width ?? getSheetWidth(windowWidth))) / 2}, style]}
      onChange={handleChange}
      onAnimate={handleAnimate}
      onDismiss={handleDismiss}
    >
      <BottomSheetScrollView
        ref={dialog}
        role="dialog"
        tabIndex={-1}
        style={styles.dialog}
        aria-label={title}
        aria-modal
        bounces={false}
        showsVerticalScrollIndicator={false}
        {...scrollProps}
      >
        {children}
        <ArrivalShield isThere={isThere && !isAside} notice={needsNotice ? undefined : 0} />
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

const CLEAR = {backgroundColor: 'transparent'};

const styles = StyleSheet.create({
  dialog: {outlineStyle: 'solid', outlineWidth: 0},
  // As the package has it: Android would not go back to that by itself.
  inFront: {pointerEvents: 'box-none'},
  // A browser needs the last one, which the device doesn't know.
  aside: {opacity: 0, pointerEvents: 'none', visibility: 'hidden'} as ViewStyle,
});
