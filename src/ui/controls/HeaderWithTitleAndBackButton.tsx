/*
 * Places a back button, a title and a right part in one row. The button and the escape handler
 * both end in `goBack`, so `onBackPress` runs whichever way the user leaves. The safe area's top
 * goes into the row's own style, and the sheet-width cut applies only on large screens that ask
 * for it.
 */
import {useNavigation} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {getSheetWidth, horizontalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useScreenEscapeHandler} from '#/platform/back/useScreenEscapeHandler';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {createHeaderRow} from '#/ui/media/headerStyles';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText, type CustomTextProps} from '#/ui/text/CustomText';

import {BackButton} from './BackButton';

type Props = {
  title: string;
  /** Runs before the screen goes back. */
  onBackPress?: () => void;
  backButtonTestID?: string;
  /**
   * Null or undefined brings the spacer; `false` doesn't, and then nothing balances the back
   * button.
   */
  rightPart?: ReactNode;
  /**
   * Spread last, so it overrides the title's defaults. An `addStyles` in it replaces the whole
   * list, the centring and `addHeaderStyles` included.
   */
  titleProps?: CustomTextProps;
  addHeaderStyles?: StyleProp<TextStyle>;
  addHeaderStylesLeftPart?: StyleProp<ViewStyle>;
  addHeaderContainerStyles?: StyleProp<ViewStyle>;
  /** On a large screen as wide as a sheet. */
  shouldCutHeader?: boolean;
};

/** The header row of a pushed screen, from the window's upper edge on. */
export function HeaderWithTitleAndBackButton({
  title,
  onBackPress,
  backButtonTestID,
  rightPart,
  titleProps,
  addHeaderStyles,
  addHeaderStylesLeftPart,
  addHeaderContainerStyles,
  shouldCutHeader = false,
}: Props) {
  const {theme} = useColorTheme();
  const {isLargeScreen, width} = useDimensions();
  const styles = useStyles(createStyles, useSafeAreaInsets().top);
  const navigation = useNavigation();

  function goBack() {
    // Called first, while this screen is still the current one.
    onBackPress?.();
    navigation.goBack();
  }
  useScreenEscapeHandler(() => {
    goBack();
    return true;
  });

  // When the condition fails this is `false`, which style lists ignore. The container styles
  // follow it and can override the width.
  const cut = isLargeScreen && shouldCutHeader && {maxWidth: getSheetWidth(width), ...CENTERED};
  return (
    <View style={[styles.header, cut, addHeaderContainerStyles]}>
      <BackButton testID={backButtonTestID} style={addHeaderStylesLeftPart} onPress={goBack} />
      <CustomText
        role="heading"
        text={title}
        type={EText.Title1Bold}
        color={theme.textPrimary}
        addStyles={[styles.title, addHeaderStyles]}
        {...titleProps}
      />
      {rightPart ?? <View style={styles.spacer} />}
    </View>
  );
}

/**
 * Full width up to the `maxWidth` set beside it, then centred in the space left over.
 */
const CENTERED: ViewStyle = {width: '100%', alignSelf: 'center'};

/**
 * The spacer is as wide as the back arrow's 20 units, so the title has equal weights on both
 * sides.
 */
const createStyles = (safeTop: number) =>
  StyleSheet.create({
    header: createHeaderRow(safeTop),
    title: {flexShrink: 1, textAlign: 'center'},
    spacer: {width: horizontalScale(20)},
  });
