import {useEffect, useEffectEvent, useRef} from 'react';
import {StyleSheet, View} from 'react-native';

/** Lies in the gesture area. While a finger holds there, its moves scroll nothing and end no hold. */
export function HoldScrollBlock({isHolding}: {isHolding: boolean}) {
  const area = useRef<View>(null);
  const keepStill = useEffectEvent((event: TouchEvent) => {
    if (isHolding) event.preventDefault();
  });
  useEffect(() => {
    const element = area.current as unknown as HTMLElement;
    const handleMove = (event: TouchEvent) => keepStill(event);
    // It must be there before the touch: the browser asks only then whether somebody may object.
    element.addEventListener('touchmove', handleMove, {passive: false});
    return () => element.removeEventListener('touchmove', handleMove);
  }, []);
  return <View ref={area} style={StyleSheet.absoluteFill} />;
}
