import {useImperativeHandle, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {AppConstants} from '#/core/constants/AppConstants';
import {EText} from '#/core/constants/enumerations/EText';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {CONTROL_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {getState} from '#/core/store/appStore';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {subscribeToSupportChatClosed} from '#/features/support/chat/openSupportChat';
import {CloseCross} from '#/navigation/modals/CloseCross';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {setRateUsFlowInProgress} from '#/state/app/appSlice';
import {selectorActiveIndex} from '#/state/playback/playerSelectors';
import {setIsRateUsModalAlreadyShown} from '#/state/playback/playerSlice';
import {selectorDidRate} from '#/state/profile/userSelectors';
import {setDidRate} from '#/state/profile/userSlice';
import {Button} from '#/ui/controls/Button';
import {GradientView} from '#/ui/effects/GradientView';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PROMPT_CARD} from '../frame/promptColors';
import {PromptModal} from '../frame/PromptModal';
import {rateApp} from './rateApp';
import {RatingStars} from './RatingStars';

type Props = ModalComponentProps & {isFromPlayer?: boolean};

const isFirstPrompt = (index: number) =>
  index + 1 === (appLaunchParamsUtils.rateUsEpisodeThreshold || AppConstants.RATE_US_EPISODE_THRESHOLD);

/** Asks for one to five stars. Whoever never gave any can't pass by it in the player. */
export function NewRateUs({ref, onDismissCb, isFromPlayer = false}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const dispatch = useAppDispatch();
  const styles = useStyles(createStyles, useSafeAreaInsets().top);
  const isFirst = useAppSelector(state => isFirstPrompt(selectorActiveIndex(state)));
  const [isOpen, setIsOpen] = useState(false);
  // As it was when it opened: the answer must not change what the viewer still looks at.
  const [isRequired, setIsRequired] = useState(false);
  const [rating, setRating] = useState(5);
  const isSending = useRef(false);

  function hide(goesOn = false) {
    isSending.current = false;
    setIsOpen(false);
    if (!goesOn) dispatch(setRateUsFlowInProgress(false));
    onDismissCb();
  }
  useImperativeHandle(ref, () => ({
    present() {
      setIsRequired(isFromPlayer && !selectorDidRate(getState()));
      setIsOpen(true);
      dispatch(setRateUsFlowInProgress(true));
    },
    dismiss: () => isOpen && hide(),
  }));

  function accept() {
    dispatch(setDidRate(true));
    dispatch(setIsRateUsModalAlreadyShown(true));
    AnalyticsModule.getInstance().logEvent('rate_accepted', {rating: String(rating)});
  }
  function reject(reason: 'Rejected' | 'Cancelled') {
    AnalyticsModule.getInstance().logEvent('rate_rejected', {rating: reason});
    hide();
  }

  async function send() {
    if (isSending.current) return;
    isSending.current = true;
    const outcome = await rateApp(rating);
    if (outcome === 'noStore') return reject('Cancelled');
    accept();
    // The chat opens over the question, which goes when the viewer comes back.
    if (outcome === 'supportChat') return void subscribeToSupportChatClosed(() => hide());
    hide(outcome === 'feedbackForm');
    if (outcome === 'feedbackForm')
      Navigation.navigate({routeName: Modal.LEAVE_FEEDBACK, params: {place: 'rate us'}});
  }

  const cancel = () => reject('Rejected');
  return (
    <PromptModal
      title={t('rateFreeTitle')}
      isOpen={isOpen}
      testID="rate_us_modal"
      backgroundColor={SCRIM}
      onBack={() => !isRequired && cancel()}
      cover={!isRequired && <CloseCross testID="rate_us_close_btn" style={styles.cross} onPress={cancel} />}
    >
      <GradientView colors={PROMPT_CARD} style={styles.card}>
        <CustomText
          text={t('rateFreeTitle')}
          type={EText.LargeTitle2Bold}
          color={theme.textOnColor}
          addStyles={styles.text}
        />
        <CustomText
          text={t(isFirst ? 'rateFreeDescription' : 'leaveReviewFreeDescription')}
          type={EText.HeadlineRegular}
          color={theme.textGray80}
          addStyles={styles.text}
        />
        <View style={styles.stars}>
          <RatingStars rating={rating} onRate={setRating} />
        </View>
        <View style={styles.buttons}>
          {!isRequired && (
            <Button
              text={t('cancel')}
              btnColor="transparent"
              sizes={BUTTON}
              addStyles={[styles.outline, {borderColor: theme.textWhite30}]}
              testID="rate_us_cancel_btn"
              onPress={cancel}
            />
          )}
          <Button
            text={t('send')}
            sizes={isRequired ? WIDE_BUTTON : BUTTON}
            testID="rate_us_send_btn"
            onPress={send}
          />
        </View>
      </GradientView>
    </PromptModal>
  );
}

const SCRIM = 'rgba(0, 0, 0, 0.3)';
const BUTTON = {width: 132, height: 48};
const WIDE_BUTTON = {width: 256, height: 48};

const createStyles = (safeTop: number) =>
  StyleSheet.create({
    cross: {
      position: 'absolute',
      top: safeTop + verticalScale(spacing.screen),
      left: horizontalScale(spacing.screen),
    },
    card: {
      alignItems: 'center',
      gap: verticalScale(spacing.small),
      width: horizontalScale(327),
      maxWidth: CONTROL_MAX_WIDTH,
      padding: horizontalScale(spacing.large),
      borderRadius: moderateScale(radii.sheet),
    },
    text: {textAlign: 'center'},
    stars: {marginVertical: verticalScale(spacing.medium)},
    buttons: {flexDirection: 'row', gap: horizontalScale(spacing.medium)},
    outline: {borderWidth: 1},
  });
