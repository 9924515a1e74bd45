/*
 * Builds a screen's top bar from a back button, a title and an optional element on the right, over
 * a backdrop that fades in with scrolling. The back button and the screen's escape handler run the
 * same function, so onBackPress replaces going back for both. Touches are sorted by zIndex within
 * the bar: the backdrop lies lowest at 10, the optional tap layer at 25 and the row of buttons at
 * 30.
 */
import {useNavigation} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {type SharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useScreenEscapeHandler} from '#/platform/back/useScreenEscapeHandler';
import {BackButton} from '#/ui/controls/BackButton';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {HeaderBlurLinearGradient} from './HeaderBlurLinearGradient';
import {HeaderImageGradient} from './HeaderImageGradient';
import {createHeaderStyles} from './headerStyles';

type Props = {
  scrollY: SharedValue<number>;
  title: string;
  rightComponent?: ReactNode;
  /** In place of going back. */
  onBackPress?: () => void;
  /** A tap beside the buttons. */
  onPress?: () => void;
  withHeaderImageGradient?: boolean;
  shouldCutHeader?: boolean;
  backButtonTestID?: string;
};

/** Lies over the top of a scrolling screen, with a way back. */
export function HeaderNavWithBlurLinearGradient({
  scrollY,
  title,
  rightComponent,
  onBackPress,
  onPress,
  withHeaderImageGradient = true,
  shouldCutHeader = false,
  backButtonTestID,
}: Props) {
  const {theme} = useColorTheme();
  const {isLargeScreen, width} = useDimensions();
  // Stays undefined unless the screen is large and a cut is asked for, the same condition under
  // which HeaderImageGradient narrows its picture.
  const cutWidth = isLargeScreen && shouldCutHeader ? width : undefined;
  const styles = useStyles(createHeaderStyles, useSafeAreaInsets().top, undefined, cutWidth);
  const navigation = useNavigation();
  const goBack = onBackPress ?? (() => navigation.goBack());
  useScreenEscapeHandler(() => {
    goBack();
    return true;
  });
  return (
    <>
      {withHeaderImageGradient && <HeaderImageGradient scrollY={scrollY} shouldCutHeader={shouldCutHeader} />}
      <View style={styles.bar}>
        {onPress && <Pressable tabIndex={-1} aria-hidden style={layers.tap} onPress={onPress} />}
        <View style={[styles.content, styles.row, layers.row]}>
          <BackButton testID={backButtonTestID} onPress={goBack} />
          <View style={layers.title}>
            <CustomText
              role="heading"
              text={title}
              type={EText.Title1Bold}
              color={theme.textPrimary}
              numberOfLines={1}
              adjustsFontSizeToFit
              minimumFontScale={0.7}
            />
          </View>
          {rightComponent ?? <View style={styles.spacer} />}
        </View>
        <HeaderBlurLinearGradient scrollY={scrollY} />
      </View>
    </>
  );
}

/**
 * The row lies above the tap layer but takes no touches itself, and neither does the title. A tap
 * on the title or between the buttons therefore reaches onPress, while the buttons keep their own
 * taps.
 */
const layers = StyleSheet.create({
  tap: {...StyleSheet.absoluteFill, zIndex: 25},
  row: {zIndex: 30, pointerEvents: 'box-none'},
  title: {flexShrink: 1, paddingHorizontal: 8, pointerEvents: 'none'},
});
