import {useTranslation} from 'react-i18next';
import {View} from 'react-native';

import {MyAccountSupportIcon} from '#/assets/icons/MyAccountSupportIcon';
import {useAppSelector} from '#/core/store/hooks';
import {getHelpCenterUri} from '#/features/support/contact/helpLinks';
import {openContactSheet} from '#/features/support/contact/openContactSheet';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {BorderedList} from './BorderedList';
import {logListItem, PLACE} from './logListItem';
import {NavRow} from './NavRow';
import {SectionTitle} from './SectionTitle';

export function Support() {
  const {t} = useTranslation();
  const language = useAppSelector(selectorLanguage);

  function reportProblem() {
    logListItem('player_report');
    Navigation.navigate({routeName: Modal.REPORT_SCREEN, params: {fromMyAccount: true}});
  }
  function contact() {
    logListItem('contactUs');
    openContactSheet({place: PLACE});
  }
  function openHelpCenter() {
    logListItem('Help Center');
    Navigation.navigate({
      routeName: Modal.WEB_VIEW_SCREEN,
      params: {uri: getHelpCenterUri(language), title: t('visitOurHelpCenter')},
    });
  }
  return (
    <View>
      <SectionTitle title="support" icon={MyAccountSupportIcon} />
      <BorderedList>
        <NavRow title="reportABug" onPress={reportProblem} />
        <NavRow title="contactUs" onPress={contact} />
        <NavRow title="visitOurHelpCenter" onPress={openHelpCenter} />
      </BorderedList>
    </View>
  );
}
