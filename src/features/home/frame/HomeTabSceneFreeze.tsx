import {type ReactNode, useState, useSyncExternalStore} from 'react';
import {StyleSheet} from 'react-native';
import {useIsFocused} from '@react-navigation/native';

import {DimensionsContext, useDimensions} from '#/ui/dimensions/DimensionsContext';
import {isRotationSettling, subscribeRotationSettling} from '#/ui/dimensions/rotation';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';

/** Only the sub-tab that is seen is there for the keyboard, and follows while the screen turns. */
export function HomeTabSceneFreeze({children}: {children: ReactNode}) {
  const isSettling = useSyncExternalStore(subscribeRotationSettling, isRotationSettling);
  const isFocused = useIsFocused();
  const isHeld = isSettling && !isFocused;
  const live = useDimensions();
  const [held, setHeld] = useState(live);
  if (!isHeld && held !== live) setHeld(live);
  return (
    <DimensionsContext value={isHeld ? held : live}>
      <FocusBlockView blocked={!isFocused} suspendsPlayerKeys={false} style={styles.fill}>
        {children}
      </FocusBlockView>
    </DimensionsContext>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
