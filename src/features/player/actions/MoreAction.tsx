import {useTranslation} from 'react-i18next';

import {MoreIcon} from '#/assets/icons/MoreIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {capitalizeFirstLetter} from '#/ui/format/capitalizeFirstLetter';

import {ActionButton} from './ActionButton';

/** Leads to the player's menu. */
export function MoreAction({onPress}: {onPress: () => void}) {
  const {t} = useTranslation();
  return (
    <ActionButton
      testID="player_action_more"
      Icon={MoreIcon}
      widthChange={-6}
      heightChange={-8}
      label={capitalizeFirstLetter(t('more'))}
      labelType={EText.Caption3SemiBold}
      onPress={onPress}
    />
  );
}
