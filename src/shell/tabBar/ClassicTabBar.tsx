/*
 * Draws the tab bar as a row of equally wide buttons over a gradient. getTabItems turns the
 * navigation state into items, and each becomes a button with icon and label, the focused one with
 * a glow behind them. The component sets no height: background and row fill the box that
 * CustomTabBar puts around them.
 */
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {GradientView} from '#/ui/effects/GradientView';
import {SoftLight} from '#/ui/screens/SoftLight';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {TabIcon} from './TabIcon';
import {TabItemButton} from './TabItemButton';
import {getTabItems, type TabBarContext} from './tabItems';
import {useFocusActiveTabShortcut} from './useFocusActiveTabShortcut';

const INACTIVE_LABEL_COLOR = '#8F9094';
/**
 * The gradient starts at the bottom (y 1), so black lies there and the lightest grey at the top.
 */
const COLORS = ['#000000', '#0E0E0E', '#1F1F1F'];
const LOCATIONS = [0, 0.5, 0.99];
const GLOW = [
  [0.26, 0],
  [0.13, 0.4],
  [0.03, 0.75],
  [0, 1],
] as const;

/** The full-width bar. */
export function ClassicTabBar(props: TabBarContext) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  // The hook gets the active route's index while refs are registered by item index, so items must
  // keep the order of the routes.
  const registerItem = useFocusActiveTabShortcut(props.state.index);
  return (
    <>
      <GradientView
        colors={COLORS}
        locations={LOCATIONS}
        start={{x: 0.5, y: 1}}
        end={{x: 0.5, y: 0}}
        style={styles.background}
      />
      <View role="tablist" style={styles.row}>
        {getTabItems(props).map((item, index) => (
          <TabItemButton
            key={item.routeKey}
            {...item}
            ref={registerItem(index)}
            navigation={props.navigation}
            style={styles.item}
            focusRingOffset={-3}
            focusRingRadius={14}
          >
            {item.focused && <SoftLight color="255, 255, 255" stops={GLOW} style={styles.glow} />}
            <View style={styles.icon}>
              <TabIcon routeName={item.routeName} isActive={item.focused} />
            </View>
            <CustomText
              text={item.label}
              type={EText.Caption4SemiBold}
              numberOfLines={1}
              maxFontSizeMultiplier={1}
              color={item.focused ? theme.textOnColor : INACTIVE_LABEL_COLOR}
            />
          </TabItemButton>
        ))}
      </View>
    </>
  );
}

/**
 * The glow is twice as high as it is shifted up: at a scale of 1 it spans -22 to 22, and the
 * item's `overflow: 'hidden'` cuts off the upper half, leaving light that falls from the top edge.
 */
const createStyles = () =>
  StyleSheet.create({
    background: {...StyleSheet.absoluteFill, opacity: 0.92},
    row: {flex: 1, flexDirection: 'row', alignItems: 'flex-end'},
    item: {flex: 1, height: '100%', alignItems: 'center', paddingTop: verticalScale(8), overflow: 'hidden'},
    glow: {position: 'absolute', top: -verticalScale(22), left: 0, right: 0, height: verticalScale(44)},
    icon: {width: 24, height: 24, marginBottom: verticalScale(3.5)},
  });
