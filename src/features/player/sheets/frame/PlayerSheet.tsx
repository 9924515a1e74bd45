import {BottomSheetModal, type BottomSheetModalProps, BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {type ReactNode, type Ref} from 'react';
import {StyleSheet, View} from 'react-native';
import {Easing} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {MOVIE_SHEET_BOTTOM_INSET, MOVIE_SHEET_RADIUS} from '#/core/scaling/layoutConstants';
import {getSheetWidth, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type ModalHandle} from '#/navigation/modals/RegisteredModal';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {durations} from '#/ui/motion/motion';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

import {HalfBackdrop} from './SheetBackdrop';
import {useSheetControl} from './useSheetControl';

// Without a long last stretch, in which a sheet that is out of sight still catches touches.
const MOTION = {duration: durations.standard, easing: Easing.out(Easing.quad)};

type Props = Pick<BottomSheetModalProps, 'backdropComponent' | 'backgroundComponent' | 'onDismiss'> & {
  ref: Ref<ModalHandle>;
  /** Stays in place while the rest scrolls. */
  header: ReactNode;
  children: ReactNode;
  /** With it the sheet is a floating card, at most this wide. */
  maxWidth?: number;
  /** Whether a swipe down closes it. */
  isDraggable?: boolean;
  /** When it has come to rest. */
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
  const isCard = Boolean(maxWidth);
  const styles = useStyles(
    createStyles,
    Math.min(maxWidth || Infinity, getSheetWidth(width)),
    isCard,
    bottom,
  );

  const {sheet, handleChange, handleDismiss} = useSheetControl(ref, {onOpened, onDismiss});
  return (
    <BottomSheetModal
      ref={sheet}
      enableDynamicSizing
      detached={isCard}
      bottomInset={isCard ? bottom + MOVIE_SHEET_BOTTOM_INSET : 0}
      topInset={top + MOVIE_SHEET_BOTTOM_INSET}
      enablePanDownToClose={isDraggable}
      enableContentPanningGesture={isDraggable}
      animationConfigs={MOTION}
      handleComponent={null}
      backdropComponent={backdropComponent}
      backgroundComponent={backgroundComponent}
      backgroundStyle={[styles.background, {backgroundColor}]}
      style={[styles.sheet, {marginHorizontal: (width - Number(styles.sheet.width)) / 2}]}
      onChange={handleChange}
      onDismiss={handleDismiss}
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
  const top = moderateScale(isCard ? MOVIE_SHEET_RADIUS : radii.sheet);
  const bottom = isCard ? top : 0;
  const corners = {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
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
