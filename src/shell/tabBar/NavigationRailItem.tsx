import {type Ref, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type FocusHandle} from '#/ui/controls/PressableScale';
import {CustomText} from '#/ui/text/CustomText';

import {COLLAPSED_PLATE, COLLAPSED_PLATE_TOP, EXPANDED_ITEM_INSET, EXPANDED_PLATE} from './railSizes';
import {TabIcon} from './TabIcon';
import {TabItemButton} from './TabItemButton';
import {type TabBarContext, type TabItem} from './tabItems';

const RING_OFFSET = 2;

type Props = Pick<TabBarContext, 'navigation'> & {ref: Ref<FocusHandle>; item: TabItem; expanded: boolean};

/** Icon and label: side by side on an expanded rail, else one below the other. */
export function NavigationRailItem({ref, navigation, item, expanded}: Props) {
  const {theme} = useColorTheme();
  const [isPressed, setIsPressed] = useState(false);
  const [isHovered, setIsHovered] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);
  const stateOpacity = isPressed ? 0.1 : isHovered ? 0.04 : 0;
  const {borderRadius} = expanded ? EXPANDED_PLATE : COLLAPSED_PLATE;
  const label = (
    <CustomText
      text={item.label}
      type={getLabelType(item.focused, expanded)}
      color={item.focused ? theme.textOnColor : theme.tabBarInactive}
      numberOfLines={1}
      addStyles={styles.label}
    />
  );
  return (
    <TabItemButton
      {...item}
      ref={ref}
      navigation={navigation}
      style={expanded ? styles.expandedItem : styles.collapsedItem}
      activeScale={1}
      hoverOpacity={1}
      disableFocusRing
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onHoverChange={setIsHovered}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
    >
      <View style={expanded ? styles.expandedPlate : styles.collapsedPlate}>
        <View style={[styles.state, {borderRadius, backgroundColor: theme.bgWhite, opacity: stateOpacity}]} />
        {hasFocus && (
          <View
            style={[styles.ring, {borderRadius: borderRadius + RING_OFFSET, borderColor: theme.bgWhite}]}
          />
        )}
        <View style={styles.icon}>
          <TabIcon routeName={item.routeName} isActive={item.focused} />
        </View>
        {expanded && label}
      </View>
      {!expanded && label}
    </TabItemButton>
  );
}

function getLabelType(focused: boolean, expanded: boolean) {
  if (expanded) return focused ? EText.SubHeadSemiBold : EText.SubHeadMedium;
  return focused ? EText.Caption2Bold : EText.Caption2Medium;
}

const styles = StyleSheet.create({
  collapsedItem: {
    minHeight: 64,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: COLLAPSED_PLATE_TOP,
  },
  collapsedPlate: {...COLLAPSED_PLATE, alignItems: 'center', justifyContent: 'center'},
  expandedItem: {height: EXPANDED_PLATE.height, paddingHorizontal: EXPANDED_ITEM_INSET},
  expandedPlate: {
    ...EXPANDED_PLATE,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
  state: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  ring: {
    position: 'absolute',
    top: -RING_OFFSET,
    right: -RING_OFFSET,
    bottom: -RING_OFFSET,
    left: -RING_OFFSET,
    borderWidth: 2,
    pointerEvents: 'none',
  },
  icon: {width: 24, height: 24, alignItems: 'center', justifyContent: 'center'},
  label: {flexShrink: 1},
});
