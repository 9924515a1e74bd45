/*
 * Builds a tab screen's header from a translated title and optional elements on either side, over
 * a backdrop that fades in with scrolling. The press handler goes to that backdrop, which mounts
 * its tap target only once the content is scrolled past its threshold. Until then the bar lets
 * touches beside its elements through to the screen below.
 */
import {type ReactNode} from 'react';
import {useTranslation} from 'react-i18next';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {type SharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type TranslationKey} from '#/translations/TranslationKey';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {HeaderBlurLinearGradient} from './HeaderBlurLinearGradient';
import {HeaderImageGradient} from './HeaderImageGradient';
import {createHeaderStyles} from './headerStyles';

type Props = {
  scrollY: SharedValue<number>;
  title?: TranslationKey;
  /** In design units, below the safe area. */
  paddingTop?: number;
  addStyles?: StyleProp<ViewStyle>;
  withHeaderImageGradient?: boolean;
  shouldCutHeader?: boolean;
  /** A tap on the header once the content is scrolled. */
  onPress?: () => void;
  leftElement?: ReactNode;
  rightElement?: ReactNode;
  centerTitle?: boolean;
  titleType?: EText;
};

/** Lies over the top of a tab's scrolling screen, with a large title. */
export function HeaderTitleWithBlurLinearGradient({
  scrollY,
  title = 'me',
  paddingTop = 11,
  addStyles,
  withHeaderImageGradient = true,
  shouldCutHeader = false,
  onPress,
  leftElement,
  rightElement,
  centerTitle = false,
  titleType = EText.LargeTitle1Bold,
}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {isLargeScreen, width} = useDimensions();
  // Goes into the bar's styles, while shouldCutHeader itself goes to the picture, which tests for
  // a large screen on its own. The two conditions have to stay alike, or the bar and the picture
  // would be cut in different cases.
  const cutWidth = isLargeScreen && shouldCutHeader ? width : undefined;
  const styles = useStyles(createHeaderStyles, useSafeAreaInsets().top, paddingTop, cutWidth);
  const titleText = <CustomText role="heading" text={t(title)} type={titleType} color={theme.textOnColor} />;
  return (
    <>
      {withHeaderImageGradient && <HeaderImageGradient scrollY={scrollY} shouldCutHeader={shouldCutHeader} />}
      <View style={[styles.bar, layers.through, addStyles]}>
        <View style={[styles.content, layers.content]}>
          <View style={[styles.row, layers.through]}>
            {centerTitle ? (
              <>
                {leftElement}
                <View style={layers.centered}>{titleText}</View>
              </>
            ) : (
              <View style={layers.start}>
                {leftElement}
                {titleText}
              </View>
            )}
            {rightElement}
          </View>
        </View>
        <HeaderBlurLinearGradient scrollY={scrollY} onScrollToTop={onPress} />
      </View>
    </>
  );
}

/**
 * The content at 20 lies above the backdrop's tap target at 15, so it has to let touches through
 * for a tap on free space to arrive there. A centred title fills the room between the side
 * elements and takes no touches at all, otherwise it would block that whole stretch.
 */
const layers = StyleSheet.create({
  through: {pointerEvents: 'box-none'},
  content: {zIndex: 20, pointerEvents: 'box-none'},
  centered: {flex: 1, alignItems: 'center', pointerEvents: 'none'},
  start: {flexDirection: 'row', alignItems: 'center', flexShrink: 1, pointerEvents: 'box-none'},
});
