import {Suspense, useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {SwipeDownIcon} from '#/assets/icons/SwipeDownIcon';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {lazyModal} from '#/navigation/lazyScreen';
import {useEscapeHandler} from '#/platform/back/useEscapeHandler';
import {selectorUseServerTimeModalVisible} from '#/state/qa/cheatsSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';

const CheatsModal = lazyModal(async () => (await import('./CheatsModal')).CheatsModal);
const ToggleUseServerTimeModal = lazyModal(
  async () => (await import('../time/ToggleUseServerTimeModal')).ToggleUseServerTimeModal,
);

/** The testers' button, in a corner of every screen. The menu behind it is loaded when it first opens. */
export function Cheats() {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useSafeAreaInsets());
  const isTimeAsked = useAppSelector(selectorUseServerTimeModalVisible);
  const [isOpen, setIsOpen] = useState(false);
  const [wasOpened, setWasOpened] = useState(false);
  const angle = useSharedValue(0);
  const turn = useAnimatedStyle(() => ({transform: [{rotate: `${-angle.value}deg`}]}));

  useEffect(() => {
    angle.value = withTiming(isOpen ? 180 : 0);
  }, [angle, isOpen]);

  const close = () => setIsOpen(false);
  function toggle() {
    setWasOpened(true);
    setIsOpen(!isOpen);
  }
  // While the window fades in, the key doesn't reach it yet.
  useEscapeHandler(() => {
    close();
    return true;
  }, isOpen);
  return (
    <>
      <View style={styles.place}>
        <PressableScale
          accessibilityLabel="Tester menu"
          accessibilityState={{expanded: isOpen}}
          hitSlop={10}
          focusRingRadius={16}
          style={[styles.button, {borderColor: theme.borderMainTertiary, backgroundColor: theme.btnAccent}]}
          onPress={toggle}
        >
          <Animated.View style={turn} testID="cheats_open_btn">
            <SwipeDownIcon {...styles.icon} color={theme.iconOnColor} />
          </Animated.View>
        </PressableScale>
      </View>
      <Suspense fallback={null}>
        {wasOpened && <CheatsModal isVisible={isOpen} onClose={close} />}
        {isTimeAsked && <ToggleUseServerTimeModal />}
      </Suspense>
    </>
  );
}

const createStyles = ({left, bottom}: {left: number; bottom: number}) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      left: left + horizontalScale(4),
      bottom: bottom + verticalScale(80),
    },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 32,
      height: 32,
      borderWidth: 1,
      borderRadius: 16,
    },
    icon: {width: horizontalScale(24), height: horizontalScale(24)},
  });
