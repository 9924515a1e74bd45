/*
 * Shows the "coming" screen for the Home tab, with translated texts and the inactive Home icon.
 */
import {useTranslation} from 'react-i18next';

import {ComingScreen} from '#/app/navigation/tabs/ComingScreen';
import {HomeInactiveIcon} from '#/assets/icons/HomeInactiveIcon';

export function HomeScreen() {
  const {t} = useTranslation();
  return (
    <ComingScreen Icon={HomeInactiveIcon} title={t('home')} text={t('homeComing')} testID="home_screen" />
  );
}
