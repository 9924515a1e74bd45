import {useTranslation} from 'react-i18next';

import {EText} from '#/core/constants/enumerations/EText';
import {hitSlop} from '#/ui/controls/hitSlop';
import {PressableScale} from '#/ui/controls/PressableScale';
import {CustomText} from '#/ui/text/CustomText';

import {SKIP_COLOR, SKIP_DISABLED_COLOR} from '../colors';

type Props = {testID: string; disabled?: boolean; onPress: () => void};

export function SkipButton({testID, disabled = false, onPress}: Props) {
  const {t} = useTranslation();
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={t('skip')}
      disabled={disabled}
      hitSlop={hitSlop(15, 15, 16, 16)}
      onPress={onPress}
    >
      <CustomText
        text={t('skip')}
        type={EText.SubHeadBold}
        color={disabled ? SKIP_DISABLED_COLOR : SKIP_COLOR}
        numberOfLines={1}
      />
    </PressableScale>
  );
}
