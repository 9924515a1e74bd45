import {useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';

import {elementViews} from './ElementPlayer';
import {type PlayerViewProps} from './PlayerViewProps';

export function PlayerView({viewId, style, onLoad}: PlayerViewProps) {
  const view = useRef<View>(null);
  const reportLoad = useEffectEvent(() => onLoad?.());
  useEffect(() => {
    const unmount = elementViews.mount(viewId, view.current as unknown as HTMLElement);
    reportLoad();
    return unmount;
  }, [viewId]);
  // A recycled view must not keep the picture of the player that it showed before.
  return <View key={viewId} ref={view} style={[{overflow: 'hidden'}, style]} pointerEvents="none" />;
}
