import {memo} from 'react';
import {type StyleProp, type ViewStyle} from 'react-native';

import {useAfterFirstDraw} from '#/ui/screens/useAfterFirstDraw';

import {type createTabPresses} from './createTabPresses';
import {type PillLook, type PillTabBarLayout} from './pillTabBarLayout';
import {PillTabContent} from './PillTabContent';
import {TabItemButton} from './TabItemButton';
import {type TabBarContext, type TabItem} from './tabItems';
import {findTab, pressTab} from './tabPressActions';
import {type useFocusActiveTabShortcut} from './useFocusActiveTabShortcut';
import {type PillAnimation} from './usePillTabBarAnimation';

type Props = TabItem &
  Pick<TabBarContext, 'navigation'> & {
    index: number;
    look: PillLook;
    layout: PillTabBarLayout;
    labelMaxWidth: number;
    style: StyleProp<ViewStyle>;
    presses: ReturnType<typeof createTabPresses>;
    registerItem: ReturnType<typeof useFocusActiveTabShortcut>;
    animation: PillAnimation;
  };

/** Remembered: a change of tabs draws the bar again, and waits for it. */
export const PillTab = memo(function PillTab(props: Props) {
  const {index, look, layout, labelMaxWidth, style, presses, registerItem, animation, ...item} = props;
  const {navigation, routeKey, routeName, label, focused} = item;
  const hasContent = useAfterFirstDraw();
  const press = () => pressTab(findTab(navigation, routeKey));
  const touchDownProps = look === 'pill' && {
    activeScale: 1,
    delayPressIn: 0,
    onPressIn: () => presses.pressIn(routeKey, focused, press),
    onPressOut: () => presses.pressOut(routeKey),
    onPress: () => presses.press(routeKey, press),
  };
  return (
    <TabItemButton
      {...item}
      ref={registerItem(index)}
      style={style}
      focusRingRadius={layout.pillHeight / 2}
      focusRingOffset={-layout.plateTop}
      {...touchDownProps}
    >
      {hasContent && (
        <PillTabContent
          index={index}
          routeName={routeName}
          label={label}
          labelMaxWidth={labelMaxWidth}
          look={look}
          animation={animation}
        />
      )}
    </TabItemButton>
  );
});
