import {type ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  testID: string;
  background: ReactNode;
  header?: ReactNode;
  /** Stays at the bottom while the rest scrolls. */
  footer?: ReactNode;
  /** A sheet closes by itself. */
  onBack?: () => void;
  children: ReactNode;
};

/** One question to the viewer: it scrolls where the window is too low for it. */
export function StepScreen({testID, background, header, footer, onBack, children}: Props) {
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createStyles, top, bottom);
  return (
    <View style={styles.screen} testID={testID}>
      {onBack && <WayBack onBack={onBack} />}
      {background}
      {header}
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      {footer && <View style={styles.footer}>{footer}</View>}
    </View>
  );
}

function WayBack({onBack}: {onBack: () => void}) {
  useHardwareBackHandler(onBack);
  return null;
}

const createStyles = (top: number, bottom: number) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      paddingTop: top,
      paddingBottom: Math.max(bottom, verticalScale(16)),
    },
    scroll: {flex: 1},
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
      gap: verticalScale(16),
      paddingHorizontal: horizontalScale(16),
      paddingTop: verticalScale(12),
    },
  });
