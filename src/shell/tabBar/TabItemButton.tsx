import {type Ref} from 'react';

import {type FocusHandle, PressableScale, type PressableScaleProps} from '#/ui/controls/PressableScale';

import {type TabItem} from './tabItems';

type Props = Omit<PressableScaleProps, 'ref'> & {ref: Ref<FocusHandle>; item: TabItem};

/** The touchable part of a tab, the same for all designs. */
export const TabItemButton = ({item, ...props}: Props) => (
  <PressableScale
    accessibilityRole="tab"
    accessibilityLabel={item.label}
    accessibilityState={{selected: item.focused}}
    testID={item.testID}
    onPress={item.press}
    onLongPress={item.longPress}
    {...props}
  />
);
