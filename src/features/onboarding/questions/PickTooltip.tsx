import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {clock} from '#/platform/clock/clock';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const SHOWS_AFTER_MS = 400;
const GOES_AFTER_MS = 3_200;

/** Says for a moment how much can be picked. */
export function PickTooltip({isUsed}: {isUsed: boolean}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timers = [
      clock.after(SHOWS_AFTER_MS, () => setIsDue(true)),
      clock.after(GOES_AFTER_MS, () => setIsDue(false)),
    ];
    return () => timers.forEach(cancel => cancel());
  }, []);
  if (!isDue || isUsed) return null;
  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.bubble}>
      <CustomText text={t('pickUpToThree')} type={EText.CaptionSemiBold} color={theme.textInverse} />
    </Animated.View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    bubble: {
      position: 'absolute',
      bottom: '100%',
      alignSelf: 'center',
      marginBottom: verticalScale(2),
      paddingHorizontal: horizontalScale(14),
      paddingVertical: verticalScale(7),
      borderRadius: 99,
      backgroundColor: theme.bgInverse,
      pointerEvents: 'none',
    },
  });
