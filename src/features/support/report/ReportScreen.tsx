import {useNavigation} from '@react-navigation/native';
import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {EText} from '#/core/constants/enumerations/EText';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {emailValidation} from '#/features/identity/fieldRules';
import {type ModalParams} from '#/navigation/RouteParams';
import {type TranslationKey} from '#/translations/TranslationKey';
import {Button} from '#/ui/controls/Button';
import {useKeyboardLift} from '#/ui/screens/useKeyboardLift';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {TextInputField} from '#/ui/text/TextInputField';
import {toast} from '#/ui/toasts/toast';

import {SupportScreen} from '../frame/SupportScreen';
import {ReportReason} from './ReportReason';

const REASONS: readonly TranslationKey[] = [
  'reportSound',
  'reportSubtitles',
  'reportPicture',
  'reportTranslation',
  'reportLanguage',
  'reportEpisode',
  'reportFreeze',
  'reportContent',
  'other',
];
const LONGEST_COMMENT = 500;
const NONE = 'none';

type Params = NonNullable<ModalParams['REPORT_SCREEN']>;

/** What the report is about; the app as a whole has neither series nor episode. */
const describeEpisode = ({fromMyAccount, series, video}: Params) =>
  fromMyAccount
    ? {}
    : {
        series_id: String(series?.videoId || NONE),
        series_name: series?.name || NONE,
        episode_id: String(video?.chapterId || NONE),
        episode_number: String(video?.position ?? NONE),
      };

export function ReportScreen({route}: {route: {params?: Params}}) {
  const params = route.params ?? {};
  const place = params.place ?? (params.fromMyAccount ? 'My Account' : 'Player');
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createStyles, bottom);
  const lift = useKeyboardLift(true, 0);
  const navigation = useNavigation();
  const [reason, setReason] = useState<TranslationKey>();
  const [comment, setComment] = useState('');
  const [email, setEmail] = useState('');
  const [isEmailChecked, setIsEmailChecked] = useState(false);
  // An answer by e-mail is an offer: the address may be left out.
  const isEmailWrong = email !== '' && !emailValidation.pattern.value.test(email);

  function handleSendReport() {
    setIsEmailChecked(true);
    if (isEmailWrong) return;
    AnalyticsModule.getInstance().logEvent('question_answered', {
      place,
      id: 'player_report',
      type: 'send',
      option: reason,
      value: comment || NONE,
      email: email || NONE,
      ...describeEpisode(params),
    });
    toast.show({type: 'success', text1: t('thankYouForYourFeedback'), topOffset: top});
    params.callback?.();
    navigation.goBack();
  }

  return (
    <SupportScreen name="report" title={t('reportTitle')}>
      <Animated.View style={[styles.body, lift]}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <View
            role="radiogroup"
            aria-label={t('reportTitle')}
            style={[
              styles.card,
              params.fromMyAccount && styles.lowerCard,
              {backgroundColor: theme.alphaPurple},
            ]}
          >
            {REASONS.map(key => (
              <ReportReason
                key={key}
                label={t(key)}
                isChosen={key === reason}
                testID={`report_reason_${key}`}
                onPress={() => setReason(key)}
              />
            ))}
          </View>
          <TextInputField
            value={comment}
            onChangeText={setComment}
            multiline
            maxLength={LONGEST_COMMENT}
            placeholder={t('reportComment')}
            sizes={COMMENT_SIZE}
            testID="report_comment"
          />
          <CustomText
            text={`${comment.length}/${LONGEST_COMMENT}`}
            type={EText.CaptionRegular}
            color={theme.textInactiveGray}
            addStyles={styles.counter}
          />
          <TextInputField
            value={email}
            onChangeText={setEmail}
            onInputBlur={() => setIsEmailChecked(true)}
            error={isEmailChecked && isEmailWrong ? emailValidation.pattern.message : undefined}
            placeholder={t('reportEmail')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
            testID="report_email"
          />
          <Button
            text={t('send')}
            disabled={!reason}
            addStyles={styles.send}
            testID="report_send_btn"
            onPress={handleSendReport}
          />
        </ScrollView>
      </Animated.View>
    </SupportScreen>
  );
}

const COMMENT_SIZE = {width: '100%', height: 120} as const;

const createStyles = (safeBottom: number) =>
  StyleSheet.create({
    body: {flex: 1},
    content: {
      width: '100%',
      maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
      alignSelf: 'center',
      padding: horizontalScale(spacing.screen),
      paddingBottom: safeBottom + verticalScale(spacing.large),
    },
    card: {
      marginBottom: verticalScale(spacing.screen),
      paddingVertical: verticalScale(spacing.small),
      borderRadius: moderateScale(20),
    },
    lowerCard: {marginTop: verticalScale(spacing.screen)},
    counter: {marginTop: verticalScale(6), marginBottom: verticalScale(spacing.medium), textAlign: 'right'},
    send: {marginTop: verticalScale(spacing.large)},
  });
