import {useTranslation} from 'react-i18next';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {theme} from '#/core/theme/theme';

import {CardGlassButton} from './CardGlassButton';

type Props = {testID?: string; onPress: () => void};

export function CardCloseButton({testID = 'post_play_card_close', onPress}: Props) {
  const {t} = useTranslation();
  return (
    <CardGlassButton testID={testID} accessibilityLabel={t('close')} size={36} onPress={onPress}>
      <CrossIcon width={22} color={theme.iconPrimary} />
    </CardGlassButton>
  );
}
