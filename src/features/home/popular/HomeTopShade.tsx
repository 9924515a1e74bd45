import {StyleSheet} from 'react-native';
import Animated, {type SharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {GradientView} from '#/ui/effects/GradientView';
import {useScrollFade} from '#/ui/media/useScrollFade';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeContentTop} from '../frame/homeFrame';

const FADE_WAY = 100;
/** Below the header, where the shade ends softly. */
const FADE_OUT = 24;
const OVER_HERO = {
  colors: ['rgba(4, 4, 5, 0.84)', 'rgba(4, 4, 5, 0.81)', 'rgba(4, 4, 5, 0)'],
  locations: [0, 0.75, 1],
};
const OVER_ROWS = {
  colors: ['rgba(4, 4, 5, 0.98)', 'rgba(4, 4, 5, 0.96)', 'rgba(4, 4, 5, 0)'],
  locations: [0, 0.8, 1],
};

/** Keeps Home's header readable, lightly over the hero and firmly over what scrolls below it. */
export function HomeTopShade({scrollY}: {scrollY: SharedValue<number>}) {
  const {top} = useSafeAreaInsets();
  const contentTop = useStyles(getHomeContentTop, top);
  const overHero = useScrollFade(scrollY, top + FADE_WAY, 1, 0);
  const overRows = useScrollFade(scrollY, top + FADE_WAY, 0, 1);
  const box = [styles.shade, {height: contentTop + FADE_OUT}];
  return (
    <>
      <Animated.View style={[box, overHero]}>
        <GradientView {...OVER_HERO} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Animated.View style={[box, overRows]}>
        <GradientView {...OVER_ROWS} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  shade: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none'},
});
