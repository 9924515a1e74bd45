import {useTranslation} from 'react-i18next';
import {type StyleProp, type ViewStyle} from 'react-native';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';

type Props = {testID: string; disabled?: boolean; style?: StyleProp<ViewStyle>; onPress: () => void};

export function CloseCross({testID, disabled, style, onPress}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={t('close')}
      disabled={disabled}
      hitSlop={12}
      style={style}
      onPress={onPress}
    >
      <CrossIcon color={theme.iconOverlaySecondary} />
    </PressableScale>
  );
}
