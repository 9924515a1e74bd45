import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {clock} from '#/platform/clock/clock';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {/** In ms since 1970. */ deadline?: number; isLarge: boolean; onPress: () => void};

const getSecondsLeft = (deadline?: number) =>
  deadline === undefined ? 0 : Math.max(0, Math.ceil((deadline - clock.now()) / ONE_SECOND_IN_MS));

/** Asks for another code once the time for it has come. */
export function ResendCode({deadline, isLarge, onPress}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, isLarge);
  const [secondsLeft, setSecondsLeft] = useState(() => getSecondsLeft(deadline));

  useEffect(() => {
    if (!getSecondsLeft(deadline)) return undefined;
    const stop = clock.every(ONE_SECOND_IN_MS, () => {
      const left = getSecondsLeft(deadline);
      setSecondsLeft(left);
      if (!left) stop();
    });
    return stop;
  }, [deadline]);

  const isWaiting = secondsLeft > 0;
  return (
    <PressableScale
      testID="enter_code_resend_btn"
      accessibilityLabel={t('resendCode')}
      disabled={isWaiting}
      hitSlop={isLarge ? 16 : 12}
      style={styles.control}
      onPress={onPress}
    >
      <CustomText
        text={t('resendCode')}
        type={isWaiting ? EText.Title4Medium : EText.Title4Bold}
        color={isWaiting ? theme.textInactiveGray : theme.textPrimary}
      />
      {isWaiting && (
        <CustomText
          text={t('resendCodeCountdown', {0: secondsLeft})}
          type={EText.SubHeadMedium}
          color={theme.textInactiveGray}
        />
      )}
    </PressableScale>
  );
}

const createStyles = (isLarge: boolean) =>
  StyleSheet.create({
    control: {
      alignSelf: isLarge ? 'flex-start' : 'center',
      alignItems: isLarge ? 'flex-start' : 'center',
      gap: verticalScale(4),
    },
  });
