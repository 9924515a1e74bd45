import {useTranslation} from 'react-i18next';

import {SearchIcon} from '#/assets/icons/SearchIcon';
import {ComingScreen} from '#/ui/screens/ComingScreen';

export function SearchScreen() {
  const {t} = useTranslation();
  return (
    <ComingScreen
      Icon={SearchIcon}
      title={t('searchSeries')}
      text={t('searchComing')}
      isPushed
      testID="search_screen"
    />
  );
}
