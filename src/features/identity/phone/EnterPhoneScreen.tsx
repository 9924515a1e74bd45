import {useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {View} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppSelector} from '#/core/store/hooks';
import {type ModalParams} from '#/navigation/RouteParams';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';
import {selectorHasPhoneNumber} from '#/state/profile/userSelectors';
import {Container} from '#/ui/controls/Container';
import {Loader} from '#/ui/controls/Loader';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {HeaderNavWithBlurLinearGradient} from '#/ui/media/HeaderNavWithBlurLinearGradient';
import {useKeyboardLift} from '#/ui/screens/useKeyboardLift';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';
import {useStyles} from '#/ui/styles/useStyles';

import {BusyButton} from '../BusyButton';
import {CountryPickerModal} from './CountryPickerModal';
import {CurrentNumberBlock} from './CurrentNumberBlock';
import {DeleteNumberModal} from './DeleteNumberModal';
import {EnterCodeStep} from './EnterCodeStep';
import {EnterNumberStep} from './EnterNumberStep';
import {EPhoneStep} from './EPhoneStep';
import {LargeScreenLayout} from './LargeScreenLayout';
import {PhoneJourneyCard} from './PhoneJourneyCard';
import {formatFullNumber} from './phoneNumbers';
import {PhoneStepper} from './PhoneStepper';
import {createPhoneStyles} from './phoneStyles';
import {PhoneVerifiedModal} from './PhoneVerifiedModal';
import {resolveEntryPoint} from './resolveEntryPoint';
import {useAddPhoneFlow} from './useAddPhoneFlow';
import {useCloseWithToast} from './useCloseWithToast';
import {useCurrentPhoneNumber} from './useCurrentPhoneNumber';
import {useDeletePhoneNumber} from './useDeletePhoneNumber';
import {usePhoneEntry} from './usePhoneEntry';
import {SMS_CODE_LENGTH, usePhoneOtp} from './usePhoneOtp';

type Props = {route: {params: ModalParams['ENTER_PHONE']}};

/** Links a phone number to the account, replaces or removes it. */
export function EnterPhoneScreen({route}: Props) {
  const {t} = useTranslation();
  const {isLargeScreen, height, width} = useDimensions();
  const isSplit = isLargeScreen && width > height;
  const styles = useStyles(createPhoneStyles, isLargeScreen, isSplit);
  const {bottom} = useSafeAreaInsets();

  // As the viewer found the screen: it changes under way.
  const [isChangeFlow] = useState(useAppSelector(selectorHasPhoneNumber));
  const [entryPoint] = useState(() => resolveEntryPoint(isChangeFlow, route.params));
  const [step, setStep] = useState<EPhoneStep>(EPhoneStep.EnterPhone);
  const countryPicker = useRef<ModalHandle>(null);

  const entry = usePhoneEntry();
  const {isClosing, closeWithToast} = useCloseWithToast();
  const {verifiedModalRef, completeVerification, ...offer} = useAddPhoneFlow({
    consents: entry.consents,
    setStep,
    closeWithToast,
  });
  const otp = usePhoneOtp({
    entryPoint,
    consents: entry.consents,
    countryIso: entry.country.iso,
    fullNumber: entry.fullNumber,
    setStep,
    completeVerification,
  });
  const {currentPhoneNumber, isLoading} = useCurrentPhoneNumber(isChangeFlow, closeWithToast);
  const {modalRef, isDeleting, onDeletePress, onCancelDelete, onConfirmDelete} = useDeletePhoneNumber(
    closeWithToast,
    entryPoint,
  );

  const scrollY = useSharedValue(0);
  const scrollHandler = useAnimatedScrollHandler(({contentOffset}) => {
    scrollY.value = contentOffset.y;
  });
  const lift = useKeyboardLift(true, bottom);

  const isNumberStep = step === EPhoneStep.EnterPhone;
  const isBusy = otp.isRequesting || otp.isVerifying;

  async function handleCtaPress() {
    if (!entry.isValid || isBusy) return;
    AnalyticsModule.getInstance().logEvent('phone_get_verification_code_clicked', {
      place: entryPoint,
      country_iso: entry.country.iso,
      is_change_flow: isChangeFlow,
      was_default: entry.isDefaultCountry,
      whatsapp_consent_checked: entry.consents.whatsapp,
      sms_consent_checked: entry.consents.sms,
    });
    softKeyboard.dismiss();
    if ((await otp.requestCode()) === 'invalidNumber') entry.setServerInvalid();
  }

  const form = isNumberStep ? (
    <EnterNumberStep
      entry={entry}
      isLarge={isLargeScreen}
      isSplit={isSplit}
      onCountryPress={() => {
        softKeyboard.dismiss();
        countryPicker.current?.present();
      }}
      onSubmit={() => void handleCtaPress()}
    />
  ) : (
    <EnterCodeStep
      phoneDisplay={formatFullNumber(entry.fullNumber)}
      smsCode={otp.smsCode}
      verifyError={otp.verifyError}
      resendDeadline={otp.resendDeadline}
      isLargeLayout={isLargeScreen}
      isSplit={isSplit}
      onChangeSmsCode={otp.changeSmsCode}
      onResendPress={() => void otp.resendCode()}
      onBack={otp.goBackToNumber}
    />
  );
  const cta = (
    <BusyButton
      text={t(isNumberStep ? 'getVerificationCode' : 'verify')}
      isBusy={isBusy}
      disabled={isBusy || isClosing || (isNumberStep ? !entry.isValid : otp.smsCode.length < SMS_CODE_LENGTH)}
      addStyles={styles.cta}
      testID="enter_phone_cta_btn"
      onPress={() => void (isNumberStep ? handleCtaPress() : otp.verifyCode(otp.smsCode))}
    />
  );
  const currentNumberBlock = isNumberStep && currentPhoneNumber && (
    <View style={styles.currentNumber}>
      <CurrentNumberBlock
        phoneNumber={currentPhoneNumber}
        entries={entry.entries}
        onDeletePress={onDeletePress}
      />
    </View>
  );

  const sheets = (
    <>
      <CountryPickerModal
        ref={countryPicker}
        entries={entry.entries}
        selected={entry.country}
        onChoose={entry.chooseCountry}
      />
      <DeleteNumberModal
        ref={modalRef}
        onConfirmDelete={() => void onConfirmDelete()}
        onCancelDelete={onCancelDelete}
      />
      <PhoneVerifiedModal ref={verifiedModalRef} {...offer} />
    </>
  );

  return (
    <ScreenWithSheets sheets={sheets}>
      <Container testID="enter_phone_screen" paddingTop={0}>
        <HeaderNavWithBlurLinearGradient
          title={isLargeScreen ? '' : t(isChangeFlow ? 'changeNumber' : 'phoneJourneyTitleStandard')}
          scrollY={scrollY}
          backButtonTestID="enter_phone_back_btn"
          onBackPress={step === EPhoneStep.EnterCode ? otp.goBackToNumber : undefined}
        />
        <Animated.View style={[{flex: 1}, lift]}>
          {isLargeScreen ? (
            <LargeScreenLayout
              isSplit={isSplit}
              card={<PhoneJourneyCard isSplit={isSplit} currentStep={step} isChangeFlow={isChangeFlow} />}
              form={form}
              cta={cta}
              currentNumberBlock={currentNumberBlock}
              scrollHandler={scrollHandler}
              bottomInset={bottom}
            />
          ) : (
            <View style={[styles.column, {paddingBottom: bottom}]}>
              <Animated.ScrollView
                keyboardShouldPersistTaps="handled"
                showsVerticalScrollIndicator={false}
                scrollEventThrottle={16}
                contentContainerStyle={styles.scrollContent}
                onScroll={scrollHandler}
              >
                <PhoneStepper currentStep={step} />
                {form}
                {currentNumberBlock}
              </Animated.ScrollView>
              <View style={styles.footer}>{cta}</View>
            </View>
          )}
        </Animated.View>
        {(isLoading || isClosing || isDeleting) && <Loader />}
      </Container>
    </ScreenWithSheets>
  );
}
