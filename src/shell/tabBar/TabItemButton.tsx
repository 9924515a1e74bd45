import {type Ref} from 'react';

import {type FocusHandle, PressableScale, type PressableScaleProps} from '#/ui/controls/PressableScale';

import {type TabBarContext, type TabItem} from './tabItems';
import {findTab, longPressTab, pressTab} from './tabPressActions';

type Props = Omit<PressableScaleProps, 'ref'> &
  TabItem &
  Pick<TabBarContext, 'navigation'> & {ref: Ref<FocusHandle>};

/** The touchable part of a tab, the same for all designs. */
export const TabItemButton = ({navigation, routeKey, routeName, label, focused, ...props}: Props) => (
  <PressableScale
    accessibilityRole="tab"
    accessibilityLabel={label}
    accessibilityState={{selected: focused}}
    testID={`${routeName.toLowerCase()}_tab`}
    onPress={() => pressTab(findTab(navigation, routeKey))}
    onLongPress={() => longPressTab(findTab(navigation, routeKey))}
    {...props}
  />
);
