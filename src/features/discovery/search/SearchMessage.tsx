import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {RetryIcon} from '#/assets/icons/RetryIcon';
import {WifiOffIcon} from '#/assets/icons/WifiOffIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {Button} from '#/ui/controls/Button';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** A search that didn't come back, with a way to ask again. */
export function SearchMessage({onTryAgain}: {onTryAgain: () => void}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const Icon = isOnline ? RetryIcon : WifiOffIcon;
  return (
    <View style={styles.message} testID="search_failed">
      <Icon width={40} color={theme.iconTertiary} />
      <CustomText
        text={t(isOnline ? 'searchFailed' : 'searchOffline')}
        type={EText.TextSemiBold}
        color={theme.textGray80}
        addStyles={styles.text}
      />
      <Button
        text={t('tryAgain')}
        btnColor={theme.btnSecondary}
        sizes={BUTTON}
        testID="search_try_again_btn"
        onPress={onTryAgain}
      />
    </View>
  );
}

const BUTTON = {width: 160, height: 44};

const createStyles = () =>
  StyleSheet.create({
    message: {
      alignItems: 'center',
      gap: verticalScale(16),
      paddingTop: verticalScale(72),
      paddingBottom: verticalScale(32),
    },
    text: {maxWidth: horizontalScale(260), textAlign: 'center'},
  });
