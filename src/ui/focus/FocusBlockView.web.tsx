import {useEffect, useLayoutEffect, useRef} from 'react';
import {View} from 'react-native';

import {suspendPlayerKeys} from '#/platform/keyboard/playerKeySuspension';

import {type FocusBlockViewProps} from './FocusBlockView';

export function FocusBlockView({blocked, suspendsPlayerKeys = true, ...viewProps}: FocusBlockViewProps) {
  const view = useRef<View>(null);

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement;
    if (!blocked) return;
    const focused = element.contains(document.activeElement) ? document.activeElement : null;
    element.inert = true;
    return () => {
      element.inert = false;
      // The focus goes back to where it was, unless it has moved on.
      if (document.activeElement === document.body)
        (focused as HTMLElement | null)?.focus({preventScroll: true});
    };
  }, [blocked]);

  useEffect(
    () => (blocked && suspendsPlayerKeys ? suspendPlayerKeys() : undefined),
    [blocked, suspendsPlayerKeys],
  );

  return <View {...viewProps} ref={view} />;
}
