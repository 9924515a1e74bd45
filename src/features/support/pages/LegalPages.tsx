import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {AppConstants} from '#/core/constants/AppConstants';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {WebPage} from '#/platform/webPage/WebPage';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';
import {PrivacyHeaderGradient} from '#/ui/media/PrivacyHeaderGradient';

import {withLegalDocLanguage} from '../legal/legalDocRules';
import {PageHeader} from './PageHeader';

const createLegalPage = (titleKey: TranslationKey, url: string) =>
  function LegalPage() {
    const {t} = useTranslation();
    const {theme} = useColorTheme();
    const {top, bottom} = useSafeAreaInsets();
    const language = useAppSelector(selectorLanguage);
    const title = t(titleKey);
    return (
      <View testID={`${titleKey}_screen`} style={[styles.page, {paddingTop: top, paddingBottom: bottom}]}>
        <PrivacyHeaderGradient addTopPadding />
        <PageHeader title={title} color={theme.textInverse} closeTestID={`${titleKey}_close_btn`} />
        <WebPage url={withLegalDocLanguage(url, language)} title={title} style={styles.text} />
      </View>
    );
  };

export const PrivacyPolicyScreen = createLegalPage('privacy', AppConstants.PRIVACY_POLICY_URL);
export const TermsConditionsScreen = createLegalPage('terms', AppConstants.TERMS_OF_USE_URL);
export const SubscriptionTermsScreen = createLegalPage('subTerms', AppConstants.SUBSCRIPTION_TERMS_URL);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: '#FFFFFF'},
  text: {flex: 1, backgroundColor: '#FFFFFF'},
});
