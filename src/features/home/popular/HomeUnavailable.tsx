import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {RetryIcon} from '#/assets/icons/RetryIcon';
import {WifiOffIcon} from '#/assets/icons/WifiOffIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppStore} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectorHomeScreenLoading} from '#/state/home/mainScreenSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {loadHomeScreen} from '../document/loadHomeScreen';

/** There is no Home to show, not even an older one. It comes by itself as soon as it can. */
export function HomeUnavailable({isOnline}: {isOnline: boolean}) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const styles = useStyles(createStyles);
  const Icon = isOnline ? RetryIcon : WifiOffIcon;

  function tryAgain() {
    if (!selectorHomeScreenLoading(store.getState())) void dispatch(loadHomeScreen());
  }
  return (
    <View style={styles.screen} testID="home_unavailable">
      <Icon width={40} color={theme.iconTertiary} />
      <CustomText
        text={t(isOnline ? 'homeEmptyText' : 'homeOfflineText')}
        type={EText.TextSemiBold}
        color={theme.textGray80}
        addStyles={styles.text}
      />
      <PressableScale testID="home_try_again" onPress={tryAgain} style={styles.button}>
        <CustomText text={t('tryAgain')} type={EText.SubHeadBold} color={theme.textInverse} />
      </PressableScale>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    screen: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: verticalScale(16)},
    text: {maxWidth: horizontalScale(260), textAlign: 'center'},
    button: {
      paddingHorizontal: horizontalScale(24),
      paddingVertical: verticalScale(8),
      borderRadius: 8,
      backgroundColor: theme.bgInverse,
    },
  });
