/*
 * Draws the header picture behind the top of a screen and fades it out over the first 100 of
 * scrolling, if it is given a scroll value. On large screens it can be cut to the sheet's width,
 * and two gradients then let its sides melt into the background. It takes no touches, so what lies
 * beneath stays usable.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {type SharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {getSheetWidth, verticalScale} from '#/core/scaling/scaling';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {HeaderPicture} from './HeaderPicture';
import {useScrollFade} from './useScrollFade';

type Props = {
  /** The picture goes as the content scrolls; without it, it stays. */
  scrollY?: SharedValue<number>;
  shouldCutHeader?: boolean;
  addStyles?: StyleProp<ViewStyle>;
};

// The screens' own background: a black edge would show on it.
const DARK_TO_CLEAR = ['rgba(4, 4, 5, 1)', 'rgba(4, 4, 5, 0)'];
/**
 * Copied first, since reverse works in place and would turn DARK_TO_CLEAR around as well.
 */
const CLEAR_TO_DARK = [...DARK_TO_CLEAR].reverse();

/**
 * The two cases meet at the threshold. At a scale of 1, an inset of 44 or less gives 150, and an
 * inset of 59 gives 59 + 106 = 165.
 */
const getHeight = (top: number) => (top > verticalScale(44) ? top + verticalScale(106) : verticalScale(150));

/** The picture at the very top of a screen. */
export function HeaderImageGradient({scrollY, shouldCutHeader = false, addStyles}: Props) {
  const {isLargeScreen, width: windowWidth} = useDimensions();
  const height = useStyles(getHeight, useSafeAreaInsets().top);
  const fade = useScrollFade(scrollY, 100, 1, 0);
  const isCut = isLargeScreen && shouldCutHeader;
  return (
    <Animated.View style={[styles.layer, {height}, fade]}>
      <View style={[styles.picture, isCut && {width: getSheetWidth(windowWidth)}, addStyles]}>
        <HeaderPicture />
        {isCut && (
          <>
            <GradientView
              colors={DARK_TO_CLEAR}
              start={{x: 0, y: 0}}
              end={{x: 1, y: 0}}
              style={[styles.side, {left: 0}]}
            />
            <GradientView
              colors={CLEAR_TO_DARK}
              start={{x: 0, y: 0}}
              end={{x: 1, y: 0}}
              style={[styles.side, {right: 0}]}
            />
          </>
        )}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {position: 'absolute', top: 0, left: 0, right: 0, alignItems: 'center', pointerEvents: 'none'},
  picture: {width: '100%', height: '100%'},
  side: {position: 'absolute', top: 0, bottom: 0, width: '20%', zIndex: 2},
});
