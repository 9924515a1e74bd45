import {useTranslation} from 'react-i18next';

import {MyListInactiveIcon} from '#/assets/icons/MyListInactiveIcon';
import {ComingScreen} from '#/ui/screens/ComingScreen';

export function MyListScreen() {
  const {t} = useTranslation();
  return (
    <ComingScreen
      Icon={MyListInactiveIcon}
      title={t('myList')}
      text={t('myListComing')}
      testID="my_list_screen"
    />
  );
}
