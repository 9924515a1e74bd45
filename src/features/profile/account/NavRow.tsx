import {useTranslation} from 'react-i18next';
import {type FocusEvent} from 'react-native';

import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {type TranslationKey} from '#/translations/TranslationKey';

import {AccountRow} from './AccountRow';

type Props = {
  title: TranslationKey;
  onPress: () => void;
  testID?: string;
  onFocus?: (event: FocusEvent) => void;
};

/** A row that leads on. */
export function NavRow({title, testID, ...row}: Props) {
  const {t} = useTranslation();
  return (
    <AccountRow {...row} text={t(title)} icon={RightArrowIcon} testID={testID ?? `my_account_${title}_btn`} />
  );
}
