import {type ReactNode, useState} from 'react';
import {type ScrollViewProps, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  isSplit: boolean;
  card: ReactNode;
  form: ReactNode;
  cta: ReactNode;
  currentNumberBlock?: ReactNode;
  /** Runs on the UI thread. */
  scrollHandler: ScrollViewProps['onScroll'];
  /** In layout points. */
  bottomInset: number;
};

const GAP = 24;
const CARD_MAX_WIDTH = 412;

/** The phone screen's parts in two panes beside each other, or one below the other. */
export function LargeScreenLayout({
  isSplit,
  card,
  form,
  cta,
  currentNumberBlock,
  scrollHandler,
  bottomInset,
}: Props) {
  const {width} = useDimensions();
  const styles = useStyles(createStyles, width);
  const [viewportHeight, setViewportHeight] = useState(0);
  return (
    <View style={[styles.root, isSplit && styles.splitRoot, {paddingBottom: bottomInset}]}>
      <Animated.ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={isSplit ? styles.panes : styles.stack}
        onScroll={scrollHandler}
        onLayout={({nativeEvent}) => setViewportHeight(nativeEvent.layout.height)}
      >
        {isSplit ? (
          <>
            <View style={styles.cardPane}>{card}</View>
            <View style={styles.formPane}>
              <View style={[styles.column, {minHeight: viewportHeight - styles.panes.paddingBottom}]}>
                {form}
                <View style={styles.spacer} />
                <View style={[styles.footer, !currentNumberBlock && styles.lastFooter]}>{cta}</View>
                {currentNumberBlock}
              </View>
            </View>
          </>
        ) : (
          <View style={styles.column}>
            {card}
            {form}
            <View style={styles.stackedCta}>{cta}</View>
            {currentNumberBlock}
          </View>
        )}
      </Animated.ScrollView>
    </View>
  );
}

const createStyles = (windowWidth: number) => {
  const gap = horizontalScale(GAP);
  return StyleSheet.create({
    root: {flex: 1},
    splitRoot: {paddingTop: verticalScale(64)},
    panes: {flexGrow: 1, flexDirection: 'row', gap, paddingHorizontal: gap, paddingBottom: gap},
    stack: {
      flexGrow: 1,
      alignItems: 'center',
      paddingTop: verticalScale(88),
      paddingBottom: verticalScale(40),
    },
    cardPane: {flexShrink: 0, width: Math.min(CARD_MAX_WIDTH, 0.4 * (windowWidth - 3 * gap))},
    formPane: {flex: 1, alignItems: 'center'},
    column: {width: '100%', maxWidth: CONTROL_MAX_WIDTH, paddingHorizontal: horizontalScale(16)},
    spacer: {flex: 1},
    footer: {paddingTop: verticalScale(12)},
    lastFooter: {paddingBottom: verticalScale(40)},
    stackedCta: {marginTop: verticalScale(16)},
  });
};
