import {BottomSheetModal, type BottomSheetModalProps, BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {type ReactNode, type Ref, useImperativeHandle, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {type ModalHandle} from '#/app/modals/RegisteredModal';
import {MOVIE_SHEET_BOTTOM_INSET, MOVIE_SHEET_RADIUS} from '#/core/scaling/layoutConstants';
import {getSheetWidth, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useBottomSheetBackHandler} from '#/ui/sheets/useBottomSheetBackHandler';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

import {HalfBackdrop} from './SheetBackdrop';

type Props = Pick<BottomSheetModalProps, 'backdropComponent' | 'backgroundComponent' | 'onDismiss'> & {
  ref: Ref<ModalHandle>;
  /** Stays in place while the rest scrolls. */
  header: ReactNode;
  children: ReactNode;
  /** With it the sheet is a floating card, at most this wide. */
  maxWidth?: number;
  /** Whether a swipe down closes it. */
  isDraggable?: boolean;
  /** When it has come to rest, again after it stood back for another sheet. */
  onOpened?: () => void;
  backgroundColor?: string;
  testID?: string;
};

/** A bottom sheet over the player, as high as its content and never higher than the window. */
export function PlayerSheet({
  ref,
  header,
  children,
  maxWidth,
  isDraggable = true,
  backdropComponent = HalfBackdrop,
  backgroundComponent,
  backgroundColor = maxWidth ? theme.bgModalSecondary : theme.bgModalPrimary,
  onOpened,
  onDismiss,
  testID,
}: Props) {
  const {width} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  // A `maxWidth` of 0 counts as none, here as well as in the width below.
  const isCard = Boolean(maxWidth);
  // The narrower of the two widths wins: a maximum of 400 beside a sheet width of 360 gives 360.
  // Without a maximum, `Infinity` leaves the choice to `getSheetWidth`.
  const styles = useStyles(
    createStyles,
    Math.min(maxWidth || Infinity, getSheetWidth(width)),
    isCard,
    bottom,
  );

  const sheet = useRef<BottomSheetModal>(null);
  // True from `present` until the dismissal is reported, even while the sheet stands back for
  // another one. Refs are enough here, as nothing drawn depends on them.
  const isPresented = useRef(false);
  const isOpen = useRef(false);
  const {handleSheetPositionChange, handleSheetDismiss} = useBottomSheetBackHandler(sheet);
  useImperativeHandle(ref, () => ({
    present() {
      isPresented.current = true;
      sheet.current?.present();
    },
    // One that is dismissed while it is closed never opens again.
    dismiss() {
      if (isPresented.current) sheet.current?.dismiss();
    },
  }));
  // The side margins centre the sheet: in a window 1000 wide, a sheet of 400 gets 300 on each
  // side.
  return (
    <BottomSheetModal
      ref={sheet}
      enableDynamicSizing
      detached={isCard}
      bottomInset={isCard ? bottom + MOVIE_SHEET_BOTTOM_INSET : 0}
      topInset={top + MOVIE_SHEET_BOTTOM_INSET}
      enablePanDownToClose={isDraggable}
      enableContentPanningGesture={isDraggable}
      handleComponent={null}
      backdropComponent={backdropComponent}
      backgroundComponent={backgroundComponent}
      backgroundStyle={[styles.background, {backgroundColor}]}
      style={[styles.sheet, {marginHorizontal: (width - Number(styles.sheet.width)) / 2}]}
      onChange={index => {
        handleSheetPositionChange(index);
        // The index is -1 while the sheet is closed or stands back. Only the step from there to 0
        // or above counts as opening; a change between open positions doesn't.
        if (index >= 0 && !isOpen.current) onOpened?.();
        isOpen.current = index >= 0;
      }}
      onDismiss={() => {
        // Cleared before the callbacks run, so that an `onDismiss` which presents the sheet again
        // isn't overruled afterwards.
        isPresented.current = false;
        handleSheetDismiss();
        onDismiss?.();
      }}
    >
      <BottomSheetScrollView
        testID={testID}
        bounces={false}
        showsVerticalScrollIndicator={false}
        stickyHeaderIndices={[0]}
        contentContainerStyle={styles.content}
      >
        <View style={{backgroundColor}}>
          {isCard && <View style={styles.grabber} />}
          {header}
        </View>
        {children}
      </BottomSheetScrollView>
    </BottomSheetModal>
  );
}

function createStyles(width: number, isCard: boolean, safeBottom: number) {
  // A card is rounded at all four corners; a full sheet meets the lower edge of the window and
  // keeps its bottom corners square.
  const top = moderateScale(isCard ? MOVIE_SHEET_RADIUS : radii.sheet);
  const bottom = isCard ? top : 0;
  const corners = {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
  // A full sheet pads its content past the safe area: 34 gives 50. A card is already lifted above
  // that area by its `bottomInset`, so it needs just a small gap.
  return StyleSheet.create({
    sheet: {width, overflow: 'hidden', ...corners},
    background: corners,
    content: {paddingBottom: isCard ? verticalScale(10) : safeBottom + 16},
    grabber: {
      alignSelf: 'center',
      width: 32,
      height: 4,
      marginTop: 8,
      marginBottom: 6,
      borderRadius: 2,
      backgroundColor: theme.iconTertiary,
    },
  });
}
