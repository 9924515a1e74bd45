import {useNavigation} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {CheckIcon} from '#/assets/icons/CheckIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type LoginStackParams} from '#/navigation/RouteParams';
import {selectorUser} from '#/state/profile/userSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {BusyButton} from '../BusyButton';
import {showToast} from '../showToast';
import {leaveSignIn} from '../signIn/leaveSignIn';
import {useSocialSignIn} from '../signIn/useSocialSignIn';
import {SignInForm} from './SignInForm';

type Props = {route: {params: LoginStackParams['CHOOSE_ACCOUNT']}};

const PLACE = 'Home';

/** A link names another account than the viewer's. */
export function ChoseAccountScreen({route}: Props) {
  const {t} = useTranslation();
  const {customToken, anotherEmail, successCb} = route.params;
  const navigation = useNavigation();
  const {handleSignInWithCustomToken, isInProgress} = useSocialSignIn(PLACE);
  const {userId, email: currentEmail} = useAppSelector(selectorUser) ?? {};
  const [chosenToken, chooseToken] = useState<string>();
  // Another link can take the place of this one: its account wasn't chosen.
  const choice = chosenToken === customToken ? 'new' : 'old';
  // The link leads on when the question has gone, whatever the answer. Going back is to stay.
  useEffect(() => successCb, [successCb]);

  /** `current_email` is that of the account the viewer goes on with. */
  const log = (current_email: unknown, another_email: unknown, more?: object) =>
    AnalyticsModule.getInstance().logEvent('question_answered', {
      place: PLACE,
      id: 'Multiple accounts',
      option: choice,
      type: 'Multiple accounts',
      current_email: String(current_email ?? ''),
      another_email: String(another_email ?? ''),
      ...more,
    });

  function confirm() {
    if (choice === 'old') {
      log(currentEmail, anotherEmail);
      leaveSignIn();
      return;
    }
    log(anotherEmail, currentEmail, {another_user_id: userId});
    void handleSignInWithCustomToken({email: anotherEmail, customToken}, () =>
      showToast('success', t('loginSuccessful')),
    );
  }
  return (
    <SignInForm
      title={t('chooseAccount')}
      text={t('chooseAccountMessage')}
      testID="choose_account"
      onBack={() => navigation.goBack()}
    >
      <View role="radiogroup">
        <Option
          title={currentEmail ?? t('currentAccount')}
          text={t('stayWithAccount')}
          isChosen={choice === 'old'}
          testID="choose_account_old"
          onPress={() => chooseToken(undefined)}
        />
        <Option
          title={anotherEmail}
          text={t('switchToAccount')}
          isChosen={choice === 'new'}
          testID="choose_account_new"
          onPress={() => chooseToken(customToken)}
        />
      </View>
      <BusyButton
        text={t('continue')}
        isBusy={isInProgress}
        disabled={isInProgress}
        testID="choose_account_continue_btn"
        onPress={confirm}
      />
    </SignInForm>
  );
}

type OptionProps = {title: string; text: string; isChosen: boolean; testID: string; onPress: () => void};

function Option({title, text, isChosen, testID, onPress}: OptionProps) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={`${title}, ${text}`}
      accessibilityRole="radio"
      accessibilityState={{checked: isChosen}}
      style={[styles.option, {borderColor: isChosen ? theme.textAccentSecondary : theme.borderMain}]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <CustomText text={title} type={EText.HeadlineBold} color={theme.textPrimary} numberOfLines={1} />
        <CustomText text={text} type={EText.SubHeadRegular} color={theme.textSecondary} />
      </View>
      <View style={styles.mark}>
        {isChosen && <CheckIcon width={24} height={24} color={theme.textAccentSecondary} />}
      </View>
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(12),
      marginBottom: verticalScale(12),
      padding: horizontalScale(16),
      borderWidth: 1,
      borderRadius: moderateScale(12),
    },
    texts: {flex: 1, gap: verticalScale(4)},
    mark: {width: 24, height: 24},
  });
