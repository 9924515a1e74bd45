import {type ColorValue} from 'react-native';

import {ExploreActiveIcon} from '#/assets/icons/ExploreActiveIcon';
import {ExploreInactiveIcon} from '#/assets/icons/ExploreInactiveIcon';
import {HomeActiveIcon} from '#/assets/icons/HomeActiveIcon';
import {HomeInactiveIcon} from '#/assets/icons/HomeInactiveIcon';
import {MyListActiveIcon} from '#/assets/icons/MyListActiveIcon';
import {MyListInactiveIcon} from '#/assets/icons/MyListInactiveIcon';
import {ProfileActiveIcon} from '#/assets/icons/ProfileActiveIcon';
import {ProfileInactiveIcon} from '#/assets/icons/ProfileInactiveIcon';
import {Tabs} from '#/navigation/Navigators';

const INACTIVE_ICON_COLOR = '#8B8C94';
const SIZE = 24;

const ICONS = {
  [Tabs.HOME]: {Active: HomeActiveIcon, Inactive: HomeInactiveIcon, activeSize: SIZE},
  // A full disc looks larger than its outline.
  [Tabs.EXPLORE]: {Active: ExploreActiveIcon, Inactive: ExploreInactiveIcon, activeSize: 22},
  [Tabs.MY_LIST]: {Active: MyListActiveIcon, Inactive: MyListInactiveIcon, activeSize: SIZE},
  [Tabs.ME]: {Active: ProfileActiveIcon, Inactive: ProfileInactiveIcon, activeSize: SIZE},
};

export type TabName = keyof typeof ICONS;

type Props = {
  routeName: string;
  isActive: boolean;
  inactiveColor?: ColorValue;
  /** Of one design unit; the rail's icons keep their size. */
  scale?: {horizontal: number; vertical: number};
};

const UNSCALED = {horizontal: 1, vertical: 1};

export function TabIcon({routeName, isActive, inactiveColor = INACTIVE_ICON_COLOR, scale = UNSCALED}: Props) {
  const {Active, Inactive, activeSize} = ICONS[routeName as TabName];
  const {horizontal, vertical} = scale;
  return isActive ? (
    <Active width={activeSize * horizontal} height={activeSize * vertical} />
  ) : (
    <Inactive width={SIZE * horizontal} height={SIZE * vertical} color={inactiveColor} />
  );
}
