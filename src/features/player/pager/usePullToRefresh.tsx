import {type ReactElement, type RefObject} from 'react';
import {RefreshControl, type RefreshControlProps, type ScrollView} from 'react-native';

import {theme} from '#/core/theme/theme';

export type Refreshing = {isRefreshing: boolean; onRefresh: () => void};

type PullToRefresh = {
  /** For the list. */
  refreshControl?: ReactElement<RefreshControlProps>;
  /** Lies over the list. */
  indicator?: ReactElement;
};

/** Lets the viewer pull a list down for other content. Without `refreshing` it never does. */
export const usePullToRefresh = (
  _list: RefObject<ScrollView | null>,
  isEnabled: boolean,
  refreshing?: Refreshing,
): PullToRefresh => ({
  refreshControl: refreshing && (
    <RefreshControl
      // Without the control the list would be another native view, and start anew.
      enabled={isEnabled}
      refreshing={refreshing.isRefreshing}
      colors={[theme.iconOnColor]}
      progressBackgroundColor={theme.bgPlayerPrimary}
      onRefresh={refreshing.onRefresh}
    />
  ),
});
