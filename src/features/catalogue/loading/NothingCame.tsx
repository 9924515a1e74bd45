import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {RetryIcon} from '#/assets/icons/RetryIcon';
import {WifiOffIcon} from '#/assets/icons/WifiOffIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {text: TranslationKey; offlineText: TranslationKey; onTryAgain: () => void};

/** In place of what didn't come, with a way to ask again. */
export function NothingCame({text, offlineText, onTryAgain}: Props) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles, useDimensions().height);
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const Icon = isOnline ? RetryIcon : WifiOffIcon;
  return (
    <View style={styles.message} testID="nothing_came">
      <Icon width={40} color={theme.iconTertiary} />
      <CustomText
        text={t(isOnline ? text : offlineText)}
        type={EText.TextSemiBold}
        color={theme.textGray80}
        addStyles={styles.text}
      />
      <Button
        text={t('tryAgain')}
        btnColor={theme.btnSecondary}
        sizes={BUTTON}
        testID="try_again_btn"
        onPress={onTryAgain}
      />
    </View>
  );
}

const BUTTON = {width: 160, height: 44};

const createStyles = (windowHeight: number) =>
  StyleSheet.create({
    message: {
      flexGrow: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: verticalScale(16),
      paddingVertical: windowHeight * 0.1,
    },
    text: {maxWidth: horizontalScale(260), textAlign: 'center'},
  });
