import {useSyncExternalStore} from 'react';
import {VideoView} from 'expo-video';
import {StyleSheet, View} from 'react-native';

import {type NativePlayer} from './NativePlayer';
import {type PlayerViewProps} from './PlayerViewProps';

/** The player's picture. */
export const PlayerView = ({player, fit = 'cover', style}: PlayerViewProps) => (
  <View style={[{overflow: 'hidden'}, style]} pointerEvents="none">
    {player && <Pictures player={player as NativePlayer} fit={fit} />}
  </View>
);

/** A view is never given another video, nor none: the package would complain of the one that it had. */
function Pictures({player, fit}: {player: NativePlayer; fit: 'contain' | 'cover'}) {
  const pictures = useSyncExternalStore(player.subscribe, player.getPictures);
  return pictures.map(({id, video, onFrame}) => (
    <VideoView
      key={id}
      style={StyleSheet.absoluteFill}
      player={video}
      contentFit={fit}
      onFirstFrameRender={onFrame}
      nativeControls={false}
      // Pages overlap while they are swiped, which only this surface can draw.
      surfaceType="textureView"
    />
  ));
}
