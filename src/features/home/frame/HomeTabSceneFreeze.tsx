/*
 * Gives a sub-tab the window's dimensions, but keeps an unfocused one on its old dimensions until
 * a rotation has settled, which spares it being laid out anew meanwhile.
 */
import {type ReactNode, useState, useSyncExternalStore} from 'react';
import {useIsFocused} from '@react-navigation/native';

import {SceneFocus} from '#/navigation/SceneFocus';
import {DimensionsContext, useDimensions} from '#/ui/dimensions/DimensionsContext';
import {isRotationSettling, subscribeRotationSettling} from '#/ui/dimensions/rotation';

/** Only the sub-tab that is seen is there for the keyboard, and follows while the screen turns. */
export function HomeTabSceneFreeze({children}: {children: ReactNode}) {
  const isSettling = useSyncExternalStore(subscribeRotationSettling, isRotationSettling);
  const isFocused = useIsFocused();
  const isHeld = isSettling && !isFocused;
  const live = useDimensions();
  const [held, setHeld] = useState(live);
  // Set while rendering, so React renders again at once with the new value; the comparison keeps
  // this from looping.
  if (!isHeld && held !== live) setHeld(live);
  return (
    <DimensionsContext value={isHeld ? held : live}>
      <SceneFocus>{children}</SceneFocus>
    </DimensionsContext>
  );
}
