import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {OpenMailImageBG} from '#/assets/pictures/OpenMailImageBG';
import {RobotPicture} from '#/assets/pictures/RobotPicture';
import {AppConstants} from '#/core/constants/AppConstants';
import {EText} from '#/core/constants/enumerations/EText';
import {getSheetWidth, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {getLiveLegalDocUrl, type LegalDocType} from '#/features/support/legal/legalDocRules';
import {CloseCross} from '#/navigation/modals/CloseCross';
import {type LaunchModalProps} from '#/navigation/modals/LaunchModal';
import {setShouldShowLoginModalAfterPolicies} from '#/state/app/appSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorLegalDocsManifest} from '#/state/profile/userSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';
import {Button} from '#/ui/controls/Button';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PROMPT_CARD} from '../frame/promptColors';
import {PromptModal} from '../frame/PromptModal';
import {acceptUpdatedTerms, openHeldBackLogin} from './acceptUpdatedTerms';
import {LegalDocumentView} from './LegalDocumentView';

const DOCUMENTS: {type: LegalDocType; titleKey: TranslationKey; page: string}[] = [
  {type: 'terms-of-use', titleKey: 'terms', page: AppConstants.TERMS_OF_USE_URL},
  {type: 'privacy-policy', titleKey: 'privacy', page: AppConstants.PRIVACY_POLICY_URL},
  {type: 'subscription-terms', titleKey: 'subTerms', page: AppConstants.SUBSCRIPTION_TERMS_URL},
];

/** Tells that the terms have changed. Going on accepts them; closed, it comes back with the next start. */
export function UpdatedTermsOfUseModal({isOpen, onClose}: LaunchModalProps) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectorLanguage);
  const manifest = useAppSelector(selectorLegalDocsManifest);
  const styles = useStyles(createStyles, useDimensions().width);
  const [read, setRead] = useState<(typeof DOCUMENTS)[number]>();

  function accept() {
    acceptUpdatedTerms(t('continue'));
    onClose();
    openHeldBackLogin();
  }
  function leave() {
    dispatch(setShouldShowLoginModalAfterPolicies(false));
    onClose();
  }
  return (
    <PromptModal
      title={t('updatedTermsTitle')}
      isOpen={isOpen}
      testID="updated_terms_modal"
      onBack={() => (read ? setRead(undefined) : leave())}
      cover={
        read && (
          <LegalDocumentView
            url={getLiveLegalDocUrl(manifest, read.type, read.page, language)}
            title={t(read.titleKey)}
            closeLabel={t('close')}
            onClose={() => setRead(undefined)}
          />
        )
      }
    >
      <FocusBlockView blocked={read !== undefined}>
        <GradientView colors={PROMPT_CARD} style={styles.card}>
          <View style={styles.light}>
            <OpenMailImageBG {...styles.lightSize} />
          </View>
          <CloseCross testID="updated_terms_close_btn" style={styles.cross} onPress={leave} />
          <RobotPicture {...styles.pictureSize} />
          <CustomText
            text={t('updatedTermsTitle')}
            type={EText.LargeTitle2Bold}
            color={theme.textOnColor}
            android_hyphenationFrequency="normal"
            addStyles={styles.text}
          />
          <CustomText
            text={t('updatedTermsText')}
            type={EText.SubHeadRegular}
            color={theme.textGray80}
            addStyles={styles.text}
          />
          <View style={styles.links}>
            {DOCUMENTS.map(document => (
              <PressableScale
                key={document.type}
                testID={`updated_terms_${document.type}`}
                accessibilityLabel={t(document.titleKey)}
                hitSlop={6}
                onPress={() => setRead(document)}
              >
                <CustomText
                  text={t(document.titleKey)}
                  type={EText.SubHeadSemiBold}
                  color={theme.textAccentLightBluePurple}
                  addStyles={styles.link}
                />
              </PressableScale>
            ))}
          </View>
          <Button text={t('continue')} testID="updated_terms_continue_btn" onPress={accept} />
        </GradientView>
      </FocusBlockView>
    </PromptModal>
  );
}

function createStyles(windowWidth: number) {
  const light = moderateScale(200);
  const picture = moderateScale(120);
  return {
    lightSize: {width: light, height: light},
    pictureSize: {width: picture, height: picture},
    ...StyleSheet.create({
      card: {
        alignItems: 'center',
        gap: verticalScale(spacing.medium),
        width: getSheetWidth(windowWidth - horizontalScale(48)),
        minHeight: verticalScale(345),
        paddingVertical: verticalScale(spacing.large),
        paddingHorizontal: horizontalScale(spacing.large),
        borderRadius: moderateScale(radii.sheet),
        overflow: 'hidden',
      },
      light: {position: 'absolute', top: -light / 3, right: -light / 3},
      cross: {
        position: 'absolute',
        top: verticalScale(spacing.screen),
        left: horizontalScale(spacing.screen),
      },
      text: {textAlign: 'center'},
      links: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'center',
        columnGap: horizontalScale(spacing.screen),
        rowGap: verticalScale(spacing.small),
        marginBottom: verticalScale(spacing.small),
      },
      link: {textDecorationLine: 'underline'},
    }),
  };
}
