import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useScreenQuestion} from '#/analytics/hooks/useQuestion';
import {EText} from '#/core/constants/enumerations/EText';
import {ADAPTIVE_MAX_WIDTH, CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type ModalParams} from '#/navigation/RouteParams';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';
import {setRateUsFlowInProgress} from '#/state/app/appSlice';
import {Button} from '#/ui/controls/Button';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useKeyboardLift} from '#/ui/screens/useKeyboardLift';
import {useMeasuredSize} from '#/ui/styles/useMeasuredSize';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {TextInputField} from '#/ui/text/TextInputField';
import {toast} from '#/ui/toasts/toast';

import {openContactSheet} from '../contact/openContactSheet';
import {SupportScreen} from '../frame/SupportScreen';
import {EmotionRow} from './EmotionRow';
import {KeyboardDismissArea} from './KeyboardDismissArea';

const LONGEST_ADVICE = 200;
/** Below it a viewer who was asked to rate the app is offered help. */
const FAIR_MARK = 3;
const PLACES_WITH_SUPPORT: readonly string[] = ['rate us'];

/** Asks how the viewer feels about the app, and what would make it better. */
export function LeaveFeedbackScreen({route}: {route: {params?: ModalParams['LEAVE_FEEDBACK']}}) {
  const place = route.params?.place || 'ProfileScreen';
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {width} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const lift = useKeyboardLift(true, bottom);
  const area = useMeasuredSize();
  const content = useMeasuredSize();
  const isScrolling = (content.size?.height ?? 0) > (area.size?.height ?? Infinity) + 1;
  const styles = useStyles(createStyles, bottom, isScrolling);
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const logAnswer = useScreenQuestion({place, id: 'leave feedback profile'}, {left: {type: 'back'}});
  const [mark, setMark] = useState(0);
  const [advice, setAdvice] = useState('');
  /** The contact sheet ends the flow in place of this screen. */
  const isHandedOver = useRef(false);

  const leave = useEffectEvent(() => {
    if (!isHandedOver.current) dispatch(setRateUsFlowInProgress(false));
  });
  useEffect(() => () => leave(), []);

  function send() {
    softKeyboard.dismiss();
    logAnswer({type: 'send', option: String(mark), value: advice || 'none'}, false, true, true);
    toast.show({type: 'success', text1: t('thankYouForYourFeedback'), topOffset: top});
    isHandedOver.current = mark < FAIR_MARK && PLACES_WITH_SUPPORT.includes(place);
    navigation.goBack();
    if (isHandedOver.current) openContactSheet();
  }
  return (
    <KeyboardDismissArea>
      <SupportScreen name="leave_feedback" title={t('leaveFeedback')}>
        <Animated.View style={[styles.body, lift]}>
          <ScrollView
            bounces={false}
            scrollEnabled={isScrolling}
            showsVerticalScrollIndicator={isScrolling}
            keyboardShouldPersistTaps="handled"
            onLayout={area.onLayout}
          >
            <View onLayout={content.onLayout} style={styles.content}>
              <View style={[styles.card, {backgroundColor: theme.alphaPurple}]}>
                <View style={[styles.upper, {borderColor: theme.borderWhite10}]}>
                  <CustomText
                    text={t('howDoYouFeelAboutLumvexa')}
                    type={EText.Title4Bold}
                    color={theme.textOnColor}
                  />
                  <EmotionRow mark={mark} onChoose={setMark} />
                  <CustomText
                    text={t('pickYourEmotion')}
                    type={EText.SubHeadSemiBold}
                    color={theme.textOnColor}
                    addStyles={styles.caption}
                  />
                </View>
                <View style={styles.lower}>
                  <CustomText
                    text={t('whatCouldWeDoBetter')}
                    type={EText.Title4Bold}
                    color={theme.textOnColor}
                  />
                  <TextInputField
                    // A field keeps the height of the text that it had in the old width.
                    key={width}
                    testID="feedback_advice"
                    multiline
                    scrollEnabled={false}
                    maxLength={LONGEST_ADVICE}
                    value={advice}
                    onChangeText={setAdvice}
                    placeholder={t('typeHere')}
                    placeholderTextColor={theme.textInactiveGray}
                    type={EText.HeadlineRegular}
                    color={theme.textOnColor}
                    backgroundColor="#494B5760"
                    sizes={ADVICE_SIZE}
                    addStyles={styles.field}
                    activeStyles={{borderColor: theme.textInactiveGray}}
                  />
                </View>
              </View>
            </View>
          </ScrollView>
          <View style={styles.footer}>
            <Button
              text={t('send')}
              type={EText.HeadlineBold}
              sizes={SEND_SIZE}
              disabled={mark === 0}
              textColor={mark ? theme.textOnColor : theme.btnInActive}
              btnColor={mark ? theme.btnAccent : theme.btnInactiveGray470}
              addStyles={styles.send}
              testID="feedback_send_btn"
              onPress={send}
            />
          </View>
        </Animated.View>
      </SupportScreen>
    </KeyboardDismissArea>
  );
}

const ADVICE_SIZE = {width: '100%', height: 129} as const;
const SEND_SIZE = {width: 295, height: 48};

const createStyles = (safeBottom: number, isScrolling: boolean) =>
  StyleSheet.create({
    body: {flex: 1},
    content: {paddingTop: verticalScale(30), paddingHorizontal: horizontalScale(16)},
    card: {
      width: '100%',
      maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
      alignSelf: 'center',
      paddingVertical: verticalScale(24),
      borderRadius: 24,
    },
    upper: {
      gap: verticalScale(16),
      marginHorizontal: horizontalScale(16),
      paddingBottom: verticalScale(16),
      borderBottomWidth: 1,
    },
    caption: {textAlign: 'center'},
    lower: {
      gap: verticalScale(16),
      width: '100%',
      maxWidth: CONTROL_MAX_WIDTH,
      alignSelf: 'center',
      paddingTop: verticalScale(16),
      paddingHorizontal: horizontalScale(16),
    },
    field: {borderRadius: 12, borderColor: '#494B57'},
    footer: {
      alignItems: 'center',
      paddingTop: isScrolling ? verticalScale(28) : 0,
      paddingBottom: safeBottom + verticalScale(16),
    },
    // Its own colours say that it is disabled.
    send: {opacity: 1},
  });
