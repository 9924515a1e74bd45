import {type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {ChatIcon} from '#/assets/icons/ChatIcon';
import {MailIcon} from '#/assets/icons/MailIcon';
import {PhoneIcon} from '#/assets/icons/PhoneIcon';
import {QuestionCircleIcon} from '#/assets/icons/QuestionCircleIcon';
import {CommunityBannerChat} from '#/assets/pictures/CommunityBannerChat';
import {AppConstants} from '#/core/constants/AppConstants';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {CloseCross} from '#/navigation/modals/CloseCross';
import {type TranslationKey} from '#/translations/TranslationKey';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {openSupportChat} from '../chat/openSupportChat';
import {SHEET_GROUND} from '../frame/sheetGround';
import {copyContact, openFaq, writeToSupport} from './contactActions';
import {ContactOption} from './ContactOption';

const {SUPPORT_EMAIL, SUPPORT_PHONE} = AppConstants;

type Answer = 'Email' | 'Live_chat' | 'FAQ' | 'Copy_email' | 'Copy_number';

type Props = {
  customTitle?: TranslationKey;
  customDescription?: TranslationKey;
  onAnswered: (answer: Answer) => void;
  onReopenAfterFaq: () => void;
  onClose: () => void;
};

export function ContactSupportContent({
  customTitle = 'contactSupportTitle',
  customDescription = 'contactSupportDescription',
  onAnswered,
  onReopenAfterFaq,
  onClose,
}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom);

  /** Tells of the choice first: it counts whatever comes of it. */
  const choose = (answer: Answer, act: () => void) => () => {
    onAnswered(answer);
    act();
  };
  async function chat() {
    if (await openSupportChat()) onClose();
  }
  function readFaq() {
    onClose();
    openFaq(onReopenAfterFaq);
  }
  return (
    <GradientView {...SHEET_GROUND} style={styles.ground}>
      <CloseCross testID="contact_us_close_btn" style={styles.cross} onPress={onClose} />
      <CommunityBannerChat {...styles.picture} />
      <CustomText
        text={t(customTitle)}
        type={EText.Title2Bold}
        color={theme.textPrimary}
        addStyles={styles.title}
      />
      <CustomText
        text={t(customDescription)}
        type={EText.HeadlineRegular}
        color={theme.textInactiveGray}
        addStyles={styles.description}
      />
      <Section title={t('contactSupportWrite')}>
        <ContactOption
          isMain
          Icon={MailIcon}
          label={t('contactSupportEmail')}
          detail={SUPPORT_EMAIL}
          testID="contact_us_email_btn"
          onPress={choose('Email', writeToSupport)}
        />
        <ContactOption
          Icon={ChatIcon}
          label={t('contactSupportChat')}
          testID="contact_us_chat_btn"
          onPress={choose('Live_chat', () => void chat())}
        />
        <ContactOption
          Icon={QuestionCircleIcon}
          label={t('contactSupportFaq')}
          testID="contact_us_faq_btn"
          onPress={choose('FAQ', readFaq)}
        />
      </Section>
      <Section title={t('contactSupportCopy')}>
        <ContactOption
          isCopy
          Icon={MailIcon}
          label={SUPPORT_EMAIL}
          testID="contact_us_copy_email_btn"
          onPress={choose('Copy_email', () => copyContact(SUPPORT_EMAIL))}
        />
        <ContactOption
          isCopy
          Icon={PhoneIcon}
          label={SUPPORT_PHONE}
          testID="contact_us_copy_number_btn"
          onPress={choose('Copy_number', () => copyContact(SUPPORT_PHONE))}
        />
      </Section>
    </GradientView>
  );
}

function Section({title, children}: {title: string; children: ReactNode}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createSectionStyles);
  return (
    <View style={styles.section}>
      <CustomText text={title} type={EText.SubHeadMedium} color={theme.textInactiveGray} />
      {children}
    </View>
  );
}

const createSectionStyles = () =>
  StyleSheet.create({section: {gap: verticalScale(8), marginTop: verticalScale(20)}});

const createStyles = (safeBottom: number) =>
  StyleSheet.create({
    ground: {
      paddingTop: verticalScale(28),
      paddingHorizontal: horizontalScale(20),
      paddingBottom: safeBottom + verticalScale(20),
      borderTopLeftRadius: moderateScale(24),
      borderTopRightRadius: moderateScale(24),
    },
    cross: {position: 'absolute', top: verticalScale(16), right: horizontalScale(20), zIndex: 1},
    picture: {width: moderateScale(72), height: moderateScale(72)},
    title: {marginTop: verticalScale(16)},
    description: {marginTop: verticalScale(6)},
  });
