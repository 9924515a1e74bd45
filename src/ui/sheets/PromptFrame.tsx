import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

import {PROMPT_GROUND, PROMPT_RIM} from './promptGround';

type Props = {
  /** Stands on the frame's upper edge. */
  picture: ReactNode;
  /** How far it reaches above the frame and into it, in design units. */
  pictureAbove: number;
  pictureBelow: number;
  children: ReactNode;
};

/** In a lower window the buttons need its place. */
const LEAST_HEIGHT_WITH_PICTURE = 480;

/** The ground of every sheet that tells one thing and asks for one answer. */
export function PromptFrame({picture, pictureAbove, pictureBelow, children}: Props) {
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
      <GradientView colors={PROMPT_GROUND} style={styles.frame}>
        <View style={styles.rim} />
        {children}
      </GradientView>
      {hasPicture && <View style={styles.picture}>{picture}</View>}
    </View>
  );
}

const createStyles = (above: number, below: number, safeBottom: number) =>
  StyleSheet.create({
    picture: {position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none'},
    frame: {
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
  });
