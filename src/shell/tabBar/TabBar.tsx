import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';

import {getTabBarLiquidGlassVariant} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ETabBarVariant} from '#/core/constants/enumerations/ETabBarVariant';
import {useAppSelector} from '#/core/store/hooks';
import {
  selectorBottomTabBarHeight,
  selectorIsHomeRefresh,
  selectorIsRemoteConfigInit,
  selectorIsTabBarVisible,
} from '#/state/app/appSelectors';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {useStyles} from '#/ui/styles/useStyles';

import {CustomTabBar} from './CustomTabBar';
import {getPillScrimHeight, getRefreshTabBarHiddenOffset, type PillLook} from './pillTabBarLayout';
import {type TabBarContext} from './tabItems';

const SLIDE = {duration: 300};
const SHORTEST_WAY = 100;

/** Lies over the scenes' lower edge and moves out of the way when it is to be hidden. */
export function TabBar(context: TabBarContext) {
  const {variant, look} = useTabBarDesign();
  const height = useAppSelector(selectorBottomTabBarHeight);
  const isVisible = useAppSelector(selectorIsTabBarVisible);
  const hiddenOffset = useStyles(getHiddenOffset, height, variant, look);
  const slideStyle = useAnimatedStyle(() => ({
    transform: [{translateY: withTiming(isVisible ? 0 : hiddenOffset, SLIDE)}],
  }));
  return (
    <Animated.View style={[styles.bar, slideStyle]}>
      <FocusBlockView blocked={!isVisible} suspendsPlayerKeys={false} style={styles.content}>
        <CustomTabBar {...context} variant={variant} look={look} />
      </FocusBlockView>
    </Animated.View>
  );
}

function useTabBarDesign(): {variant: ETabBarVariant; look: PillLook} {
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);
  const isHomeRefresh = useAppSelector(selectorIsHomeRefresh);
  const isPill = isConfigured && getTabBarLiquidGlassVariant() === ETabBarVariant.B;
  if (isPill) return {variant: ETabBarVariant.B, look: 'pill'};
  return {variant: isHomeRefresh ? ETabBarVariant.B : ETabBarVariant.A, look: 'refresh'};
}

function getHiddenOffset(height: number, variant: ETabBarVariant, look: PillLook) {
  // The system's own buttons can make the classic bar higher than the shortest way.
  if (variant === ETabBarVariant.A) return Math.max(SHORTEST_WAY, height);
  const way = look === 'refresh' ? getRefreshTabBarHiddenOffset(height) : getPillScrimHeight(height);
  return Math.max(SHORTEST_WAY, way);
}

const styles = StyleSheet.create({
  bar: {position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1, pointerEvents: 'box-none'},
  content: {pointerEvents: 'box-none'},
});
