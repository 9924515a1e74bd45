import {type ComponentType, useState} from 'react';
import {Modal, StyleSheet, View} from 'react-native';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {PLAYER_SAFE_MODAL_ORIENTATIONS} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {ModalGestureRoot} from '#/ui/focus/ModalGestureRoot';
import {useStyles} from '#/ui/styles/useStyles';

import {LogsCheatsTab} from '../logs/LogsCheatsTab';
import {MainCheatsTab} from '../main/MainCheatsTab';
import {ResetTab} from '../reset/ResetTab';
import {ScreensCheatsTab} from '../screens/ScreensCheatsTab';
import {CheatsTabBar} from './CheatsTabBar';

const tabs = {
  Main: MainCheatsTab,
  Reset: ResetTab,
  Screens: ScreensCheatsTab,
  Logs: LogsCheatsTab,
} satisfies Record<string, ComponentType<{onClose: () => void}>>;
type TabName = keyof typeof tabs;
const TAB_NAMES = Object.keys(tabs) as TabName[];

const ORIENTATIONS = [...PLAYER_SAFE_MODAL_ORIENTATIONS];

/** It remembers the tab; what the tab holds is built anew at each opening. */
export function CheatsModal({isVisible, onClose}: {isVisible: boolean; onClose: () => void}) {
  const {theme} = useColorTheme();
  const {width, height} = useDimensions();
  const styles = useStyles(createStyles, width, height);
  const [selected, setSelected] = useState<TabName>('Main');
  const Tab = tabs[selected];
  return (
    <Modal
      visible={isVisible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      supportedOrientations={ORIENTATIONS}
      onRequestClose={onClose}
    >
      <ModalGestureRoot style={[styles.overlay, {backgroundColor: theme.bgOverlayPrimary}]}>
        <View style={[styles.ground, {backgroundColor: theme.bgPrimary}]}>
          <GradientView
            colors={[theme.linearGradientMainPurple, theme.linearGradientMainBlack]}
            style={styles.window}
          >
            <PressableScale
              testID="cheats_close_btn"
              accessibilityLabel="Close"
              hitSlop={10}
              style={styles.cross}
              onPress={onClose}
            >
              <CrossIcon width={horizontalScale(36)} color={theme.iconPrimary} />
            </PressableScale>
            <View style={styles.content}>
              <Tab onClose={onClose} />
            </View>
            <CheatsTabBar names={TAB_NAMES} selected={selected} onSelect={setSelected} />
          </GradientView>
        </View>
      </ModalGestureRoot>
    </Modal>
  );
}

const createStyles = (width: number, height: number) =>
  StyleSheet.create({
    overlay: {alignItems: 'center', justifyContent: 'center'},
    // The gradient lets through what is behind it.
    ground: {width: width * 0.9, height: height * 0.75, borderRadius: 16, overflow: 'hidden'},
    window: {flex: 1, padding: horizontalScale(12)},
    cross: {alignSelf: 'flex-end'},
    content: {flex: 1, marginBottom: verticalScale(10)},
  });
