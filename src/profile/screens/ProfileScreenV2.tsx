/*
 * Shows a "coming" screen with translated texts in place of the profile.
 */
import {useTranslation} from 'react-i18next';

import {ComingScreen} from '#/app/navigation/tabs/ComingScreen';
import {ProfileInactiveIcon} from '#/assets/icons/ProfileInactiveIcon';

export function ProfileScreenV2() {
  const {t} = useTranslation();
  return (
    <ComingScreen Icon={ProfileInactiveIcon} title={t('me')} text={t('meComing')} testID="profile_screen" />
  );
}
