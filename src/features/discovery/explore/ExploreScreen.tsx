import {useTranslation} from 'react-i18next';

import {ExploreInactiveIcon} from '#/assets/icons/ExploreInactiveIcon';
import {ComingScreen} from '#/ui/screens/ComingScreen';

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
