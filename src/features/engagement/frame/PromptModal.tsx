import {type ReactNode, use} from 'react';
import {Modal, ScrollView, StyleSheet, View} from 'react-native';

import {PLAYER_SAFE_MODAL_ORIENTATIONS} from '#/core/scaling/layoutConstants';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {ModalGestureRoot} from '#/ui/focus/ModalGestureRoot';
import {ArrivalShield} from '#/ui/sheets/ArrivalShield';
import {AsideContext} from '#/ui/sheets/AsideContext';

type Props = {
  /** How screen readers call it. */
  title: string;
  isOpen: boolean;
  /** The system's way back, or Escape. */
  onBack: () => void;
  children: ReactNode;
  /** Lies over the card and whatever is around it. */
  cover?: ReactNode;
  backgroundColor?: string;
  testID?: string;
};

const ORIENTATIONS = [...PLAYER_SAFE_MODAL_ORIENTATIONS];

/** A prompt in the middle of the window, over the whole app. In a low window it scrolls. */
export function PromptModal({title, isOpen, onBack, children, cover, backgroundColor, testID}: Props) {
  const {theme} = useColorTheme();
  const isInFront = isOpen && !use(AsideContext);
  return (
    <>
      <Modal
        aria-label={title}
        visible={isInFront}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        animationType="fade"
        supportedOrientations={ORIENTATIONS}
        onRequestClose={onBack}
      >
        <ModalGestureRoot style={{backgroundColor: backgroundColor ?? theme.bgOverlayTertiary}}>
          <View style={styles.window}>
            {/* Takes the focus that a browser moves inside: a button would show a ring that nobody asked for. */}
            <View tabIndex={-1} style={styles.entry} />
            <ScrollView
              testID={testID}
              contentContainerStyle={styles.content}
              showsVerticalScrollIndicator={false}
            >
              {children}
            </ScrollView>
            {cover}
          </View>
        </ModalGestureRoot>
      </Modal>
      {/* A second tap on its buttons isn't meant for what lies below. */}
      <ArrivalShield isThere={!isInFront} />
    </>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1},
  entry: {outlineStyle: 'solid', outlineWidth: 0},
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24},
});
