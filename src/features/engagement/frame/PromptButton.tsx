import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Button} from '#/ui/controls/Button';

type Props = {
  text: string;
  testID: string;
  /** Outlined: the way out, not the way on. */
  isSecondary?: boolean;
  onPress: () => void;
};

const SIZES = {width: 327, height: 48};

export function PromptButton({isSecondary = false, ...buttonProps}: Props) {
  const {theme} = useColorTheme();
  return (
    <Button
      {...buttonProps}
      type={EText.Title4BoldSecondary}
      sizes={SIZES}
      btnColor={isSecondary ? 'transparent' : theme.bgAccent}
      addStyles={isSecondary && [styles.outline, {borderColor: theme.textWhite30}]}
      enableHapticFeedback
    />
  );
}

const styles = StyleSheet.create({outline: {borderWidth: 1}});
