import {useTranslation} from 'react-i18next';

import {ComingScreen} from '#/app/navigation/tabs/ComingScreen';
import {SearchIcon} from '#/assets/icons/SearchIcon';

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
