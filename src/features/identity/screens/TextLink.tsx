import {EText} from '#/core/constants/enumerations/EText';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {CustomText} from '#/ui/text/CustomText';

type Props = {text: string; type?: EText; testID: string; onPress: () => void};

/** A way to another screen beside the main one. */
export function TextLink({text, type = EText.SubHeadMedium, testID, onPress}: Props) {
  const {theme} = useColorTheme();
  return (
    <PressableScale
      testID={testID}
      accessibilityLabel={text}
      hitSlop={12}
      style={{alignSelf: 'center'}}
      onPress={onPress}
    >
      <CustomText
        text={text}
        type={type}
        color={theme.textSecondary}
        addStyles={{textDecorationLine: 'underline'}}
      />
    </PressableScale>
  );
}
