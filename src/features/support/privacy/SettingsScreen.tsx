import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ADAPTIVE_MAX_WIDTH} from '#/core/scaling/layoutConstants';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {selectorCountry} from '#/state/profile/userSelectors';
import {useStyles} from '#/ui/styles/useStyles';

import {SupportScreen} from '../frame/SupportScreen';
import {SettingsListItem} from './SettingsListItem';

const PLACE = 'Privacy Settings';

const privacyList = [
  {textKey: 'terms', routeName: Modal.TERMS, id: 'terms'},
  {textKey: 'privacy', routeName: Modal.PRIVACY, id: 'privacy'},
  {textKey: 'subTerms', routeName: Modal.SUBSCRIPTION_TERMS, id: 'subTerms'},
  {textKey: 'privacyChoices', routeName: Modal.PRIVACY_CHOICES, id: 'PrivacyChoices', country: 'US'},
] as const;

/** The legal pages, and what the viewer's country lets them decide. */
export function SettingsScreen() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const country = useAppSelector(selectorCountry);

  function open({routeName, id}: (typeof privacyList)[number]) {
    if (routeName === Modal.PRIVACY_CHOICES) Navigation.navigate({routeName, params: {place: PLACE}});
    else Navigation.navigate({routeName});
    AnalyticsModule.getInstance().logEvent('settings_list_item_pressed', {
      place: PLACE,
      id,
    });
  }
  return (
    <SupportScreen name="settings" title={t('settings')}>
      <ScrollView bounces={false} contentContainerStyle={styles.list}>
        {privacyList
          .filter(item => !('country' in item) || item.country === country)
          .map(item => (
            <SettingsListItem
              key={item.textKey}
              label={t(item.textKey)}
              testID={`settings_${item.id}_btn`}
              onPress={() => open(item)}
            />
          ))}
      </ScrollView>
    </SupportScreen>
  );
}

const createStyles = () =>
  StyleSheet.create({
    list: {
      width: '100%',
      maxWidth: horizontalScale(ADAPTIVE_MAX_WIDTH),
      alignSelf: 'center',
      paddingTop: verticalScale(16),
    },
  });
