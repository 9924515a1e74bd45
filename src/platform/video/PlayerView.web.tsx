import {useLayoutEffect, useRef} from 'react';
import {View} from 'react-native';

import {type ElementPlayer} from './ElementPlayer';
import {type PlayerViewProps} from './PlayerViewProps';

/** The player's picture. */
export function PlayerView({player, fit = 'cover', style}: PlayerViewProps) {
  const view = useRef<View>(null);
  useLayoutEffect(
    () => (player as ElementPlayer | null)?.show(view.current as unknown as HTMLElement, fit),
    [player, fit],
  );
  return <View ref={view} style={[{overflow: 'hidden'}, style]} pointerEvents="none" />;
}
