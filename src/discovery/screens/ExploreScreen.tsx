import {useTranslation} from 'react-i18next';

import {ComingScreen} from '#/app/navigation/tabs/ComingScreen';
import {ExploreInactiveIcon} from '#/assets/icons/ExploreInactiveIcon';

export function ExploreScreen() {
  const {t} = useTranslation();
  return (
    <ComingScreen
      Icon={ExploreInactiveIcon}
      title={t('shorts')}
      text={t('exploreComing')}
      testID="explore_screen"
    />
  );
}
