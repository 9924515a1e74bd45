import {useEffect, useRef} from 'react';
import {View, type ViewProps} from 'react-native';

import {pullWithMouse} from './pullWithMouse';
import {walkWithArrows} from './walkWithArrows';

const MOVES = ['touchmove', 'mousemove'] as const;
const keepInside = (event: Event) => event.stopPropagation();

/** The pages around it follow every move that they hear of, even while the browser scrolls a row. */
export function SideSwipeArea(props: ViewProps) {
  const area = useRef<View>(null);
  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    for (const move of MOVES) element.addEventListener(move, keepInside, {passive: true});
    const stopPulling = pullWithMouse(element);
    const stopWalking = walkWithArrows(element);
    return () => {
      for (const move of MOVES) element.removeEventListener(move, keepInside);
      stopPulling();
      stopWalking();
    };
  }, []);
  return <View {...props} ref={area} />;
}
