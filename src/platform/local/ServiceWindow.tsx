import {type ReactNode, useState} from 'react';
import {Modal, type ModalProps, StyleSheet, View} from 'react-native';

type Props = Pick<ModalProps, 'animationType' | 'transparent' | 'onRequestClose'> & {children: ReactNode};

/** A window of an outside service. What is tapped before it has come up was meant for what opened it. */
export function ServiceWindow({children, ...modalProps}: Props) {
  const [isShown, setIsShown] = useState(false);
  return (
    <Modal {...modalProps} statusBarTranslucent navigationBarTranslucent onShow={() => setIsShown(true)}>
      <View style={isShown ? styles.window : styles.arriving}>{children}</View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: {flex: 1},
  arriving: {flex: 1, pointerEvents: 'none'},
});
