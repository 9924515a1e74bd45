import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {ActivityIndicator, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useScreenQuestion} from '#/analytics/hooks/useQuestion';
import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type ModalParams} from '#/navigation/RouteParams';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {
  selectorHasOptedOutOfSaleOrSharing,
  selectorIsUpdatingHasOptedOutOfSaleOrSharing,
  selectorUser,
} from '#/state/profile/userSelectors';
import {Button} from '#/ui/controls/Button';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {toast} from '#/ui/toasts/toast';

import {SupportScreen} from '../frame/SupportScreen';
import {updateHasOptedOutOfSaleOrSharing} from '../legal/consentFlags';

/** Whether the viewer's data may be sold or shared. */
export function PrivacyChoicesScreen({route}: {route: {params?: ModalParams['PRIVACY_CHOICES']}}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom);
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const userId = useAppSelector(selectorUser)?.userId;
  const isOptedOut = useAppSelector(selectorHasOptedOutOfSaleOrSharing);
  const isUpdating = useAppSelector(selectorIsUpdatingHasOptedOutOfSaleOrSharing);
  const isEnglish = useAppSelector(selectorLanguage) === 'en';
  const logAnswer = useScreenQuestion(
    {place: route.params?.place || 'Profile', id: 'Privacy Choices'},
    {left: {option: 'back'}},
  );

  async function change() {
    if (isUpdating || !userId) return;
    const hasOptedOutOfSaleOrSharing = !isOptedOut;
    const end = await dispatch(updateHasOptedOutOfSaleOrSharing({userId, hasOptedOutOfSaleOrSharing}));
    const isChanged = updateHasOptedOutOfSaleOrSharing.fulfilled.match(end);
    // The viewer may have gone back meanwhile.
    if (isChanged && navigation.isFocused()) {
      logAnswer({option: hasOptedOutOfSaleOrSharing ? 'do_not_share' : 'allow_share'});
      navigation.goBack();
    }
    toast.show({
      type: isChanged ? 'success' : 'error',
      text1: t(isChanged ? 'privacyChoicesChanged' : 'somethingWentWrongTryAgain'),
      visibilityTime: 2000,
    });
  }
  function cancel() {
    logAnswer({option: 'cancel'});
    navigation.goBack();
  }
  return (
    <SupportScreen name="privacy_choices" title={t('privacyChoices')}>
      <View style={styles.body}>
        <CustomText
          text={t(isOptedOut ? 'allowThirdPartyCookies' : 'disallowThirdPartyCookies')}
          type={EText.HeadlineRegular}
          color={theme.textPrimary}
          addStyles={styles.description}
        />
        <Button
          text={isUpdating ? '' : t(isOptedOut ? 'allowSaleOfMyInformation' : 'doNotSellMyInformation')}
          type={EText.SubHeadBold}
          textColor={theme.textPrimary}
          numberOfLines={isEnglish ? 1 : 2}
          disableFixedScaling
          addStyles={styles.change}
          icon={isUpdating && <ActivityIndicator size="small" color={theme.textPrimary} />}
          disabled={isUpdating}
          testID="privacy_choices_change_btn"
          onPress={() => void change()}
        />
        <Button
          text={t('cancel')}
          type={EText.Title4BoldSecondary}
          textColor={theme.textGray80}
          btnColor="transparent"
          addStyles={{borderWidth: 1, borderColor: theme.textInactiveGray}}
          disabled={isUpdating}
          testID="privacy_choices_cancel_btn"
          onPress={cancel}
        />
      </View>
    </SupportScreen>
  );
}

const createStyles = (safeBottom: number) =>
  StyleSheet.create({
    body: {
      flex: 1,
      alignItems: 'center',
      gap: verticalScale(16),
      paddingTop: verticalScale(spacing.large),
      paddingHorizontal: horizontalScale(spacing.screen),
      paddingBottom: safeBottom + verticalScale(16),
    },
    change: {paddingVertical: 6},
    description: {flex: 1, width: '100%', maxWidth: 600, lineHeight: fontSize(21)},
  });
