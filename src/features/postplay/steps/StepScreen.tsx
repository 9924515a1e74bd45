import {Children, type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {WayBack} from '#/platform/back/WayBack';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';

import {isLowWindow} from '../isLowWindow';

type Props = {
  testID: string;
  background: ReactNode;
  header?: ReactNode;
  /**
   * Stay in place while the rest scrolls: at the bottom, near a thumb, or right below the rest in a large window;
   * one below the other, or side by side in a low window.
   */
  footer?: ReactNode;
  /** A sheet closes by itself. */
  onBack?: () => void;
  children: ReactNode;
};

/** One question to the viewer: it scrolls where the window is too low for it. */
export function StepScreen({testID, background, header, footer, onBack, children}: Props) {
  const {top, bottom} = useSafeAreaInsets();
  const {height, isLargeScreen} = useDimensions();
  const isLow = isLowWindow(height);
  const styles = useStyles(createStyles, top, bottom, isLow, isLargeScreen && !isLow);
  return (
    <View style={styles.screen} testID={testID}>
      {onBack && <WayBack onBack={onBack} />}
      {background}
      {header}
      <View style={styles.page}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={styles.scroll}
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
        {footer && (
          <View style={styles.footer}>
            {Children.map(footer, action => action && <View style={styles.action}>{action}</View>)}
          </View>
        )}
      </View>
    </View>
  );
}

const createStyles = (top: number, bottom: number, isLow: boolean, isTogether: boolean) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      paddingTop: top,
      paddingBottom: Math.max(bottom, verticalScale(16)),
    },
    page: {flex: 1, justifyContent: 'center'},
    scroll: isTogether ? {flexGrow: 0, flexShrink: 1} : {flex: 1},
    content: {
      flexGrow: 1,
      alignSelf: 'center',
      alignItems: 'center',
      justifyContent: 'center',
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      paddingHorizontal: horizontalScale(16),
      paddingVertical: verticalScale(12),
    },
    footer: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      flexDirection: isLow ? 'row' : 'column',
      alignItems: isLow ? 'center' : 'stretch',
      gap: verticalScale(16),
      paddingHorizontal: horizontalScale(16),
      paddingTop: verticalScale(isTogether ? 48 : 12),
    },
    action: isLow ? {flex: 1} : {},
  });
