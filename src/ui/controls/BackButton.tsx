/*
 * Draws a theme-coloured arrow in a `PressableScale`, which brings the press and focus behaviour.
 * It doesn't navigate itself: `onPress` decides what going back means.
 */
import {type StyleProp, type ViewStyle} from 'react-native';

import {LeftArrowIcon} from '#/assets/icons/LeftArrowIcon';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {PressableScale} from './PressableScale';

type Props = {onPress: () => void; testID?: string; style?: StyleProp<ViewStyle>};

export function BackButton({onPress, testID, style}: Props) {
  const {theme} = useColorTheme();
  // Width and height scale separately, so the arrow can stretch with the screen's proportions.
  const {horizontal, vertical} = useLayoutScale();
  return (
    <PressableScale testID={testID} accessibilityLabel={testID} hitSlop={15} style={style} onPress={onPress}>
      <LeftArrowIcon width={20 * horizontal} height={20 * vertical} color={theme.iconPrimary} />
    </PressableScale>
  );
}
