import {type ReactNode, useState, useSyncExternalStore} from 'react';
import {useIsFocused} from '@react-navigation/native';

import {DimensionsContext, useDimensions} from '#/ui/dimensions/DimensionsContext';
import {isRotationSettling, subscribeRotationSettling} from '#/ui/dimensions/rotation';

/** While the screen turns, only the sub-tab that is seen follows. */
export function HomeTabSceneFreeze({children}: {children: ReactNode}) {
  const isSettling = useSyncExternalStore(subscribeRotationSettling, isRotationSettling);
  const isFocused = useIsFocused();
  const isHeld = isSettling && !isFocused;
  const live = useDimensions();
  const [held, setHeld] = useState(live);
  if (!isHeld && held !== live) setHeld(live);
  return <DimensionsContext value={isHeld ? held : live}>{children}</DimensionsContext>;
}
