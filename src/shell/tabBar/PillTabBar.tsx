import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {GestureDetector} from 'react-native-gesture-handler';

import {horizontalScale} from '#/core/scaling/scaling';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {createTabPresses} from './createTabPresses';
import {PillTab} from './PillTab';
import {PillTabBarBackground} from './PillTabBarBackground';
import {type PillLook, type PillTabBarLayout} from './pillTabBarLayout';
import {getTabItems, type TabBarContext} from './tabItems';
import {useFocusActiveTabShortcut} from './useFocusActiveTabShortcut';
import {usePillTabBarAnimation} from './usePillTabBarAnimation';

const SCRIM_ALPHAS = [0, 0.0068, 0.0255, 0.0595, 0.1105, 0.1785, 0.2635, 0.3655, 0.4845, 0.6375, 0.85];
const SCRIM_COLORS = SCRIM_ALPHAS.map(alpha => `rgba(0, 0, 0, ${alpha})`);

type Props = TabBarContext & {look: PillLook; layout: PillTabBarLayout};

/** The floating bar. In the look "pill" a tab opens as soon as a finger touches it. */
export function PillTabBar({look, layout, ...context}: Props) {
  const {routes, index: activeIndex} = context.state;
  const isPill = look === 'pill';
  const styles = useStyles(createStyles, layout, isPill);
  const registerItem = useFocusActiveTabShortcut(activeIndex);
  const [presses] = useState(createTabPresses);
  const animation = usePillTabBarAnimation({
    isPlain: !isPill,
    activeRouteKey: routes[activeIndex]!.key,
    activeIndex,
    tabCount: routes.length,
    slotWidth: layout.step,
  });

  const row = (
    <View role="tablist" style={styles.row}>
      {getTabItems(context).map((item, index) => (
        <PillTab
          key={item.routeKey}
          {...item}
          navigation={context.navigation}
          index={index}
          look={look}
          layout={layout}
          labelMaxWidth={styles.label.maxWidth}
          style={styles.item}
          presses={presses}
          registerItem={registerItem}
          animation={animation}
        />
      ))}
    </View>
  );
  return (
    <>
      {isPill && <GradientView colors={SCRIM_COLORS} style={styles.scrim} />}
      <View style={styles.pill}>
        <PillTabBarBackground layout={layout} look={look} animation={animation} />
        {isPill ? <GestureDetector gesture={animation.gesture}>{row}</GestureDetector> : row}
      </View>
    </>
  );
}

const createStyles = (layout: PillTabBarLayout, isPill: boolean) =>
  StyleSheet.create({
    scrim: {...StyleSheet.absoluteFill, top: -layout.scrimOverhang, pointerEvents: 'none'},
    pill: {width: layout.pillWidth, height: layout.pillHeight, alignSelf: 'center'},
    row: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      left: layout.rowInset,
      right: layout.rowInset,
      flexDirection: 'row',
      zIndex: 1,
    },
    item: {flex: 1, height: '100%'},
    label: {maxWidth: layout.plateWidth - horizontalScale(isPill ? 20 : 8)},
  });
