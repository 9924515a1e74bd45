/*
 * Shows the shared ComingScreen in place of a list, with My List's icon and translated texts.
 */
import {useTranslation} from 'react-i18next';

import {ComingScreen} from '#/app/navigation/tabs/ComingScreen';
import {MyListInactiveIcon} from '#/assets/icons/MyListInactiveIcon';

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
