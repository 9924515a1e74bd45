import {useEffect} from 'react';
import {View, type ViewProps} from 'react-native';

import {suspendPlayerKeys} from '#/platform/keyboard/playerKeys';

export type FocusBlockViewProps = ViewProps & {
  /** Keeps the keyboard's focus out of the children. */
  blocked: boolean;
  /** Also holds the player's keyboard shortcuts while it blocks. */
  suspendsPlayerKeys?: boolean;
};

/** Android lets a view hide its children from screen readers; a keyboard's focus still finds them. */
export function FocusBlockView({blocked, suspendsPlayerKeys = true, ...viewProps}: FocusBlockViewProps) {
  useEffect(
    () => (blocked && suspendsPlayerKeys ? suspendPlayerKeys() : undefined),
    [blocked, suspendsPlayerKeys],
  );
  return (
    <View
      {...viewProps}
      // A view that comes and goes with the prop below would take its children out and put them back.
      collapsable={false}
      importantForAccessibility={blocked ? 'no-hide-descendants' : 'auto'}
    />
  );
}
