import {useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';

import {type VisibilitySensorProps} from './VisibilitySensor';

export function VisibilitySensor({onChange, threshold = {}, delay: _, ...viewProps}: VisibilitySensorProps) {
  const view = useRef<View>(null);
  const {top = 0, right = 0, bottom = 0, left = 0} = threshold;
  const rootMargin = `${top}px ${right}px ${bottom}px ${left}px`;

  const report = useEffectEvent(onChange);
  useEffect(() => {
    let wasVisible = false;
    const observer = new IntersectionObserver(
      entries => {
        const isVisible = entries.at(-1)!.isIntersecting;
        if (isVisible !== wasVisible) report(isVisible);
        wasVisible = isVisible;
      },
      {rootMargin},
    );
    observer.observe(view.current as unknown as Element);
    return () => observer.disconnect();
  }, [rootMargin]);

  return <View {...viewProps} ref={view} />;
}
