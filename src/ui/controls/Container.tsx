/*
 * Fills the screen with either a background picture or a plain colour and keeps the content below
 * the safe area. `additionalStyles` comes last in both cases and can override the padding. With a
 * picture, `backgroundColor` isn't used.
 */
import {type ReactNode} from 'react';
import {
  type ColorValue,
  ImageBackground,
  type ImageSourcePropType,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  children?: ReactNode;
  backgroundColor?: ColorValue;
  /** In place of the safe area's top. */
  paddingTop?: number;
  additionalStyles?: StyleProp<ViewStyle>;
  bgImage?: ImageSourcePropType;
  testID?: string;
};

/**
 * A zero inset counts as none and gives the scaled 20 instead.
 */
const getTopPadding = (inset: number) => inset || verticalScale(20);

/** The root view of a screen. */
export function Container({children, backgroundColor, paddingTop, additionalStyles, bgImage, testID}: Props) {
  const {theme} = useColorTheme();
  const topPadding = useStyles(getTopPadding, useSafeAreaInsets().top);
  // An explicit `paddingTop` of 0 is kept, since only null or undefined falls back.
  const box = {flex: 1, paddingTop: paddingTop ?? topPadding};
  // The two branches have different root types, so adding or removing `bgImage` later remounts the
  // children.
  if (bgImage) {
    return (
      <ImageBackground source={bgImage} style={[box, additionalStyles]} testID={testID}>
        {children}
      </ImageBackground>
    );
  }
  return (
    <View
      style={[box, {backgroundColor: backgroundColor ?? theme.bgPrimary}, additionalStyles]}
      testID={testID}
    >
      {children}
    </View>
  );
}
