import {useEffect, useEffectEvent, useState} from 'react';
import {VideoView} from 'expo-video';

import {nativeViews, type Picture} from './NativePlayer';
import {type PlayerViewProps} from './PlayerViewProps';

export function PlayerView({viewId, style, onLoad}: PlayerViewProps) {
  const [picture, setPicture] = useState<Picture>();
  const reportLoad = useEffectEvent(() => onLoad?.());
  useEffect(() => {
    const unmount = nativeViews.mount(viewId, setPicture);
    reportLoad();
    return () => {
      unmount();
      setPicture(undefined);
    };
  }, [viewId]);
  return (
    <VideoView
      style={style}
      pointerEvents="none"
      player={picture?.player ?? null}
      contentFit={picture?.fit}
      onFirstFrameRender={picture?.onFirstFrame}
      nativeControls={false}
      // Pages overlap while they are swiped, which only this surface can draw.
      surfaceType="textureView"
    />
  );
}
