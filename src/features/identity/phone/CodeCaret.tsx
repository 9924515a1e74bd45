import Animated from 'react-native-reanimated';

import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';

const BLINK = {
  animationName: {from: {opacity: 1}, to: {opacity: 0}},
  animationDuration: 500,
  animationDirection: 'alternate' as const,
  animationIterationCount: 'infinite' as const,
};

export function CodeCaret({isLarge}: {isLarge: boolean}) {
  const {theme} = useColorTheme();
  const size = useStyles(getSize, isLarge);
  return <Animated.View style={[size, {backgroundColor: theme.textPrimary}, BLINK]} />;
}

const getSize = (isLarge: boolean) => ({width: 2, height: isLarge ? 32 : 24, borderRadius: 1});
