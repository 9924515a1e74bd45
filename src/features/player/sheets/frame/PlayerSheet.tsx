import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Easing} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {MOVIE_SHEET_BOTTOM_INSET, MOVIE_SHEET_RADIUS} from '#/core/scaling/layoutConstants';
import {getSheetWidth, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {durations} from '#/ui/motion/motion';
import {Sheet, type SheetProps} from '#/ui/sheets/Sheet';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

const MOTION = {duration: durations.standard, easing: Easing.out(Easing.quad)};

type Props = Pick<
  SheetProps,
  | 'ref'
  | 'title'
  | 'children'
  | 'isBlocking'
  | 'isContentDraggable'
  | 'backdropOpacity'
  | 'backgroundComponent'
  | 'testID'
  | 'onShown'
  | 'onClosing'
  | 'onDismiss'
  | 'onLeave'
> & {
  /** Stays in place while the rest scrolls. */
  header: ReactNode;
  /** With it the sheet is a floating card, at most this wide. */
  maxWidth?: number;
  backgroundColor?: string;
};

/** A bottom sheet over the player. */
export function PlayerSheet({
  header,
  children,
  maxWidth,
  backdropOpacity = 0.5,
  backgroundColor = maxWidth ? theme.bgModalSecondary : theme.bgModalPrimary,
  ...sheet
}: Props) {
  const {width: windowWidth} = useDimensions();
  const {bottom} = useSafeAreaInsets();
  const isCard = Boolean(maxWidth);
  const width = Math.min(maxWidth || Infinity, getSheetWidth(windowWidth));
  const styles = useStyles(createStyles, isCard, bottom);
  return (
    <Sheet
      {...sheet}
      width={width}
      detached={isCard}
      bottomInset={isCard ? bottom + MOVIE_SHEET_BOTTOM_INSET : 0}
      topGap={MOVIE_SHEET_BOTTOM_INSET}
      motion={MOTION}
      backdropOpacity={backdropOpacity}
      style={styles.sheet}
      backgroundStyle={[styles.background, {backgroundColor}]}
      stickyHeaderIndices={HEADER}
      contentContainerStyle={styles.content}
    >
      <View style={{backgroundColor}}>
        {isCard && <View style={styles.grabber} />}
        {header}
      </View>
      {children}
    </Sheet>
  );
}

const HEADER = [0];

function createStyles(isCard: boolean, safeBottom: number) {
  const top = moderateScale(isCard ? MOVIE_SHEET_RADIUS : radii.sheet);
  const bottom = isCard ? top : 0;
  const corners = {
    borderTopLeftRadius: top,
    borderTopRightRadius: top,
    borderBottomLeftRadius: bottom,
    borderBottomRightRadius: bottom,
  };
  return StyleSheet.create({
    sheet: {overflow: 'hidden', ...corners},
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
