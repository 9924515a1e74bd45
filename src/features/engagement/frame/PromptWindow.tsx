import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {CloseCross} from '#/navigation/modals/CloseCross';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {PROMPT_GROUND} from '#/ui/sheets/promptGround';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PROMPT_RIM} from './promptColors';

type Props = {
  /** Stands on the window's upper edge. */
  picture: ReactNode;
  /** How far it reaches above the window and into it, in design units. */
  pictureAbove: number;
  pictureBelow: number;
  title: string;
  text?: string;
  /** The buttons. */
  children: ReactNode;
  onClosePress: () => void;
  closeTestID: string;
};

/** In a lower window the buttons need its place. */
const LEAST_HEIGHT_WITH_PICTURE = 480;

/** The ground of a prompt that rises from the lower edge: a picture, a title, a line and its buttons. */
export function PromptWindow({
  picture,
  pictureAbove,
  pictureBelow,
  title,
  text,
  children,
  onClosePress,
  closeTestID,
}: Props) {
  const {theme} = useColorTheme();
  const hasPicture = useDimensions().height >= LEAST_HEIGHT_WITH_PICTURE;
  const {bottom} = useSafeAreaInsets();
  const styles = useStyles(
    createStyles,
    hasPicture ? pictureAbove : 0,
    hasPicture ? pictureBelow : 0,
    bottom,
  );
  return (
    <View>
      <GradientView colors={PROMPT_GROUND} style={styles.window}>
        <View style={styles.rim} />
        <CustomText
          text={title}
          type={EText.LargeTitle2Bold}
          color={theme.textOnColor}
          addStyles={styles.title}
        />
        {text ? (
          <CustomText
            text={text}
            type={EText.HeadlineRegular}
            color={theme.textGray80}
            addStyles={styles.text}
          />
        ) : null}
        <View style={styles.buttons}>{children}</View>
      </GradientView>
      {hasPicture && <View style={styles.picture}>{picture}</View>}
      <CloseCross testID={closeTestID} style={styles.cross} onPress={onClosePress} />
    </View>
  );
}

const createStyles = (above: number, below: number, safeBottom: number) =>
  StyleSheet.create({
    picture: {position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none'},
    window: {
      marginTop: moderateScale(above),
      paddingTop: moderateScale(below) + verticalScale(spacing.large),
      paddingHorizontal: horizontalScale(spacing.large),
      paddingBottom: verticalScale(spacing.large) + safeBottom,
      borderTopLeftRadius: moderateScale(radii.sheet),
      borderTopRightRadius: moderateScale(radii.sheet),
    },
    rim: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      // No more than its corners: the sides would end in the open.
      height: moderateScale(radii.sheet),
      borderTopLeftRadius: moderateScale(radii.sheet),
      borderTopRightRadius: moderateScale(radii.sheet),
      borderTopWidth: 1,
      borderColor: PROMPT_RIM,
    },
    title: {textAlign: 'center'},
    text: {textAlign: 'center', marginTop: verticalScale(spacing.small)},
    buttons: {
      alignItems: 'center',
      gap: verticalScale(spacing.medium),
      marginTop: verticalScale(spacing.large),
    },
    cross: {
      position: 'absolute',
      top: moderateScale(above) + verticalScale(spacing.screen),
      right: horizontalScale(spacing.screen),
    },
  });
