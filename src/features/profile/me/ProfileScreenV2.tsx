import {useTranslation} from 'react-i18next';

import {ProfileInactiveIcon} from '#/assets/icons/ProfileInactiveIcon';
import {ComingScreen} from '#/ui/screens/ComingScreen';

export function ProfileScreenV2() {
  const {t} = useTranslation();
  return (
    <ComingScreen Icon={ProfileInactiveIcon} title={t('me')} text={t('meComing')} testID="profile_screen" />
  );
}
